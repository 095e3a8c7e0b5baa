/*
 * Tests picking, finishing and rotating without a device. Fakes replace the pickers and the image
 * manipulator, while the real `writeJpeg` runs between them. The fake manipulator knows no pixels,
 * only a width and a height, which each edit changes. Every test first registers the pictures that
 * can be read, then compares the size and URI that come out.
 */
import * as DocumentPicker from 'expo-document-picker';
import * as ImagePicker from 'expo-image-picker';

import { AttachmentError, finishImage, pickImage, rotateImage } from '.';

/** The sizes of the files that the fake manipulator can read; it fails on any other. */
const mockFiles = new Map<string, [number, number]>();
/**
 * The crop boxes, in the order in which the manipulator got them. Jest lifts the `jest.mock` calls
 * above the imports, and their factories may only use outer variables whose names begin with
 * `mock`.
 */
const mockLog: unknown[] = [];

jest.mock('expo-document-picker', () => ({ getDocumentAsync: jest.fn() }));
jest.mock('expo-image-picker', () => ({
  requestCameraPermissionsAsync: jest.fn(),
  launchCameraAsync: jest.fn(),
  launchImageLibraryAsync: jest.fn(),
}));
jest.mock('expo-image-manipulator', () => ({
  SaveFormat: { JPEG: 'jpeg' },
  ImageManipulator: {
    manipulate(uri: string) {
      // An unknown URI doesn't fail yet, only when it is rendered.
      let [width, height] = mockFiles.get(uri) ?? [0, 0];
      return {
        // Swaps the sides whatever the angle is, so the test of `rotateImage` proves a quarter
        // turn, but not its direction.
        rotate: () => ([width, height] = [height, width]),
        crop(box: { width: number; height: number }) {
          mockLog.push(box);
          ({ width, height } = box);
        },
        resize(to: { width?: number; height?: number }) {
          // Only one side is given, and the other keeps the proportion: 4000 by 3000 with a width
          // of 1600 has the scale 0.4, and becomes 1600 by 1200.
          const scale = to.width ? to.width / width : (to.height ?? 0) / height;
          [width, height] = [width * scale, height * scale];
        },
        renderAsync: async () => {
          if (!mockFiles.has(uri)) throw new Error(`unreadable ${uri}`);
          return {
            // The URI shows the source and the quality, so a test can tell which call of
            // `writeJpeg` made the file.
            saveAsync: async ({ compress }: { compress: number }) => ({
              uri: `${uri}@${compress}`,
              width,
              height,
            }),
            release() {},
          };
        },
        release() {},
      };
    },
  },
}));

/**
 * Registers the picture as readable, and returns it as a picker would. A second call replaces the
 * first, as both use the URI `photo`.
 */
const image = (width: number, height: number) => {
  mockFiles.set('photo', [width, height]);
  return { uri: 'photo', width, height, mimeType: 'image/png' };
};

beforeEach(() => {
  mockFiles.clear();
  mockLog.length = 0;
});

// The last row shows that the crop comes before the resize: the box of 2000 by 500 is scaled by
// 0.8 to 1600 by 400.
test.each([
  [4000, 3000, null, 1600, 1200],
  [3000, 4000, null, 1200, 1600],
  [1200, 800, null, 1200, 800],
  [4000, 3000, { x: 0, y: 0, w: 2000, h: 500 }, 1600, 400],
])('finishes %d by %d with the box %j as %d by %d', async (width, height, crop, ...size) => {
  const finished = await finishImage(image(width, height), crop);
  expect(finished).toEqual({ uri: 'photo@0.8', width: size[0], height: size[1], mimeType: 'image/jpeg' });
});

// In the first row, x rises from -5 to 0, the width is cut to 1000, and the height of 0.2 rounds
// to 0 but stays at least 1. In the second, x stops at 999, the last column, which leaves a width
// of 1.
test.each([
  [
    { x: -5.4, y: 10.6, w: 5000, h: 0.2 },
    { originX: 0, originY: 11, width: 1000, height: 1 },
  ],
  [
    { x: 2000, y: 0, w: 10, h: 10.5 },
    { originX: 999, originY: 0, width: 1, height: 11 },
  ],
])('keeps the box %j inside the picture', async (crop, box) => {
  await finishImage(image(1000, 800), crop);
  expect(mockLog).toEqual([box]);
});

test('turns a picture', async () => {
  expect(await rotateImage(image(1600, 1200))).toMatchObject({ width: 1200, height: 1600 });
});

describe('picking', () => {
  const pickFile = (asset: object) =>
    jest.mocked(DocumentPicker.getDocumentAsync).mockResolvedValue({
      canceled: false,
      assets: [{ name: '', lastModified: 0, ...asset } as DocumentPicker.DocumentPickerAsset],
    });

  test('a file gives an upright copy with its measured size', async () => {
    image(800, 600);
    // The document picker gives no size, so 800 by 600 can only come from the measuring copy. The
    // final copy is made from `photo` again, not from the measuring copy.
    pickFile({ uri: 'photo', mimeType: 'image/gif' });
    expect(await pickImage('files')).toEqual({
      uri: 'photo@0.95',
      width: 800,
      height: 600,
      mimeType: 'image/jpeg',
    });
  });

  test('rejects other files, and tells why a file can’t be read', async () => {
    pickFile({ uri: 'photo', mimeType: 'image/webp' });
    await expect(pickImage('files')).rejects.toBeInstanceOf(AttachmentError);
    // Without a type, the file passes the type check and fails when it is measured, before
    // `uprightCopy` could catch the error.
    pickFile({ uri: 'broken' });
    await expect(pickImage('files')).rejects.toThrow('unreadable broken');
  });

  test('a photo that can’t be copied is used as it was picked', async () => {
    // `raw` isn't registered, so writing the copy fails.
    const photo = { uri: 'raw', width: 5, height: 4, mimeType: 'image/heic', file: undefined };
    jest.mocked(ImagePicker.launchImageLibraryAsync).mockResolvedValue({ canceled: false, assets: [photo] });
    expect(await pickImage('gallery')).toEqual(photo);
  });

  test('tells a refused camera from a cancelled one', async () => {
    const permission = jest.mocked(ImagePicker.requestCameraPermissionsAsync);
    permission.mockResolvedValue({ granted: false } as ImagePicker.CameraPermissionResponse);
    await expect(pickImage('camera')).rejects.toThrow('دسترسی دوربین داده نشده است.');
    permission.mockResolvedValue({ granted: true } as ImagePicker.CameraPermissionResponse);
    jest.mocked(ImagePicker.launchCameraAsync).mockResolvedValue({ canceled: true, assets: null });
    expect(await pickImage('camera')).toBeNull();
  });
});
