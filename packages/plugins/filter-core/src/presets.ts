/** A saved filter. This kit only uses the id; the other fields are up to the app. */
export interface FilterPreset {
  id: string;
}

export interface FilterPresetProvider<Preset extends FilterPreset = FilterPreset> {
  list: () => Promise<Preset[]>;
  get: (id: string) => Promise<Preset | undefined>;
  /** Replaces the preset with the same id, or adds a new one at the end. */
  save: (preset: Preset) => Promise<void>;
  remove: (id: string) => Promise<void>;
}

export function createInMemoryFilterPresetProvider<Preset extends FilterPreset>(
  presets: Preset[] = [],
): FilterPresetProvider<Preset> {
  const stored = new Map(presets.map(preset => [preset.id, preset]));
  return {
    list: async () => [...stored.values()],
    get: async id => stored.get(id),
    save: async preset => {
      stored.set(preset.id, preset);
    },
    remove: async id => {
      stored.delete(id);
    },
  };
}
