export * from './expression';
export * from './presets';
export * from './useFilterPresets';
