/*
 * Runs the hook against the in-memory provider, and swaps in a failing one to check what stays on
 * screen.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';

import { createInMemoryFilterPresetProvider } from './presets';
import { useFilterPresets } from './useFilterPresets';

it('reads and changes the presets, and keeps them when a reload fails', async () => {
  // The id "a" appears twice: the later preset wins but keeps the first one's place, hence "new"
  // before "b".
  const store = createInMemoryFilterPresetProvider([
    { id: 'a', name: 'old' },
    { id: 'b', name: 'b' },
    { id: 'a', name: 'new' },
  ]);
  const failure = new Error('offline');
  const broken = { ...store, list: () => Promise.reject(failure) };
  const { result, rerender } = renderHook(useFilterPresets<{ id: string; name: string }>, {
    initialProps: { provider: store },
  });

  await waitFor(() => expect(result.current.loading).toBe(false));
  expect(result.current.presets.map(({ name }) => name)).toEqual(['new', 'b']);

  await act(() => result.current.save({ id: 'c', name: 'c' }));
  await act(() => result.current.remove('a'));
  // Swapping the provider loads nothing by itself; the next reload reads from the new one, and its
  // failure leaves "b" and "c" in place.
  rerender({ provider: broken });
  await act(() => result.current.reload());
  expect(result.current).toMatchObject({
    presets: [{ id: 'b' }, { id: 'c' }],
    error: failure,
    loading: false,
  });

  rerender({ provider: store });
  await act(() => result.current.reload());
  expect(result.current.error).toBeNull();
});
