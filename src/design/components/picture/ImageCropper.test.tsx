/*
 * Plays a whole session with the cropper: confirming too early, measuring, dragging two corners,
 * confirming, choosing the whole picture and switching to another one. The calls of `onConfirm`
 * are compared at the end, in image pixels.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { TestProviders } from '../../testProviders';
import { ImageCropper } from './ImageCropper';

const photo = (uri: string) => ({ uri, width: 4000, height: 3000, mimeType: 'image/jpeg' });

function dragTo(id: string, dx: number, dy: number) {
  const handle = screen.getByTestId(id);
  fireEvent(handle, 'responderGrant', { nativeEvent: { pageX: 50, pageY: 50 } });
  // The first move goes only half way. If the handle added up its moves, the corner would end too
  // far away.
  fireEvent(handle, 'responderMove', { nativeEvent: { pageX: 50 + dx / 2, pageY: 50 } });
  fireEvent(handle, 'responderMove', { nativeEvent: { pageX: 50 + dx, pageY: 50 + dy } });
  fireEvent(handle, 'responderRelease', { nativeEvent: {} });
}

test('confirms the dragged box, and starts again with the default one for a new picture', () => {
  const onConfirm = jest.fn();
  const cropper = (uri: string) => (
    <ImageCropper image={photo(uri)} title="برش" onCancel={jest.fn()} onConfirm={onConfirm} />
  );
  render(cropper('a'), { wrapper: TestProviders });
  fireEvent.press(screen.getByTestId('image-cropper-confirm'));
  expect(onConfirm).not.toHaveBeenCalled();

  const area = screen.getByTestId('image-cropper-area');
  fireEvent(area, 'layout', { nativeEvent: { layout: { width: 360, height: 480 } } });
  // The picture is shown at 0.09 of its size, as 360 × 270. The first drag stops at the picture's
  // corner; the second moves the right edge from 342 to 180, which is pixel 2000.
  dragTo('image-cropper-tl', -100, -100);
  dragTo('image-cropper-br', -162, -121.5);
  fireEvent.press(screen.getByTestId('image-cropper-confirm'));
  fireEvent.press(screen.getByTestId('image-cropper-whole'));
  screen.rerender(cropper('b'));
  fireEvent.press(screen.getByTestId('image-cropper-confirm'));

  expect(onConfirm.mock.calls).toEqual([
    [{ x: 0, y: 0, w: 2000, h: 1500 }],
    [null],
    [{ x: 200, y: 150, w: 3600, h: 2700 }],
  ]);
});
