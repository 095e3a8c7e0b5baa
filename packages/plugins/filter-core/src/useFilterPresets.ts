/*
 * Mirrors a provider's presets in React state. They are loaded on mount, and again after each
 * successful save or removal, so the list shown comes from the provider and is never edited
 * locally.
 */
import { useCallback, useEffect, useInsertionEffect, useMemo, useRef, useState } from 'react';

import type { FilterPreset, FilterPresetProvider } from './presets';

export interface FilterPresets<Preset extends FilterPreset> {
  presets: Preset[];
  loading: boolean;
  /** The error of the last reload. The presets that were loaded before stay. */
  error: unknown;
  reload: () => Promise<void>;
  save: (preset: Preset) => Promise<void>;
  remove: (id: string) => Promise<void>;
}

export function useFilterPresets<Preset extends FilterPreset>(options: {
  provider: FilterPresetProvider<Preset>;
}): FilterPresets<Preset> {
  const [presets, setPresets] = useState<Preset[]>([]);
  const [loading, setLoading] = useState(true);
  const [error, setError] = useState<unknown>(null);

  const provider = useRef(options.provider);
  // Insertion effects run before other effects, so the first load already finds the current
  // provider. The ref also keeps the callbacks stable when the provider changes.
  useInsertionEffect(() => {
    provider.current = options.provider;
  });

  const load = useCallback(async () => {
    try {
      setPresets(await provider.current.list());
      setError(null);
    } catch (failure) {
      // The failure ends up in the state, so `reload` itself doesn't reject.
      setError(failure);
    } finally {
      setLoading(false);
    }
  }, []);

  const reload = useCallback(async () => {
    setLoading(true);
    await load();
  }, [load]);

  const save = useCallback(
    async (preset: Preset) => {
      // A failed save rejects to the caller, skips the reload and leaves `error` as it was.
      await provider.current.save(preset);
      await reload();
    },
    [reload],
  );

  const remove = useCallback(
    async (id: string) => {
      await provider.current.remove(id);
      await reload();
    },
    [reload],
  );

  useEffect(() => {
    void load();
  }, [load]);

  return useMemo(
    () => ({ presets, loading, error, reload, save, remove }),
    [presets, loading, error, reload, save, remove],
  );
}
