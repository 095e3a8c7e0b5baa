/*
 * Builds the tokens of both brands once, when the module loads. A brand's palette feeds the light
 * and the dark roles, and `schemeTokens` adds the shared scales and the component tokens.
 */
import { type ColorTokens, darkRoles, lightRoles } from './colorRoles';
import { componentTokens } from './componentTokens';
import { type BrandKey, paletteOf } from './palettes';
import { scales } from './scales';

export type { BrandKey };
export type SchemeKey = 'light' | 'dark';

function schemeTokens(color: ColorTokens) {
  return { color, ...scales, component: componentTokens(color) } as const;
}

/**
 * The palette stays next to the roles, so a theme also has raw shades such as `primary300`. A role
 * replaces a shade of the same name.
 */
function brandTokens(brand: BrandKey) {
  const palette = paletteOf(brand);
  return {
    light: schemeTokens({ ...palette, ...lightRoles(palette) }),
    dark: schemeTokens({ ...palette, ...darkRoles(palette) }),
  } as const;
}

/** Every visual constant of the design system, by brand and scheme. Components get them from `useTheme`. */
export const qandorTokens = {
  korvanta: brandTokens('korvanta'),
  tiramo: brandTokens('tiramo'),
} as const;

export type SchemeTokens = ReturnType<typeof schemeTokens>;
