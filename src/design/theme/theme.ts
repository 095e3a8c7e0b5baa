/*
 * Turns the tokens of one brand and scheme into the theme that components read. `createTheme`
 * copies the token groups and adds `text`, where each typography entry trades its weight for a
 * font name, and `fieldFocus`, the border and ring of a focused field. Each call makes a new
 * object, so a caller that needs a stable one must keep it.
 */
import { type BrandKey, qandorTokens, type SchemeKey, type SchemeTokens } from './tokens';

/** The fonts, by the names that the app registers them with. */
export const fonts = {
  light: 'QandorSansFD-Light',
  regular: 'QandorSansFD-Regular',
  medium: 'QandorSansFD-Medium',
  bold: 'QandorSansFD-Bold',
} as const;

export type TextVariant = keyof SchemeTokens['typography'];

/** There is no `fontWeight`: each weight is a font of its own. */
export interface TextStyleTokens {
  fontFamily: string;
  fontSize: number;
  lineHeight: number;
}

export interface Theme extends SchemeTokens {
  readonly brand: BrandKey;
  readonly scheme: SchemeKey;
  readonly text: Readonly<Record<TextVariant, TextStyleTokens>>;
  readonly fieldFocus: { readonly border: string; readonly ring: string };
}

/**
 * Checked from heavy to light: 550 fails the first limit and gives Medium, 400 passes none and
 * gives Regular. Text that isn't a number becomes NaN, which fails each comparison and gives
 * Regular too.
 */
export function fontFamilyForWeight(weight: number | string): string {
  const value = Number(weight);
  if (value >= 600) return fonts.bold;
  if (value >= 500) return fonts.medium;
  if (value <= 300) return fonts.light;
  return fonts.regular;
}

function textStyles(typography: SchemeTokens['typography']): Theme['text'] {
  const styles = Object.entries(typography).map(([variant, { fontWeight, fontSize, lineHeight }]) => [
    variant,
    { fontFamily: fontFamilyForWeight(fontWeight), fontSize, lineHeight },
  ]);
  return Object.fromEntries(styles) as Theme['text'];
}

export function createTheme(brand: BrandKey, scheme: SchemeKey = 'light'): Theme {
  const tokens = qandorTokens[brand][scheme];
  return {
    brand,
    scheme,
    ...tokens,
    text: textStyles(tokens.typography),
    fieldFocus: {
      border: tokens.color.primary300,
      ring: `0px 0px 0px 3px ${tokens.color.accentSubtle}`,
    },
  };
}
