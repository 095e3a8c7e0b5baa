import type { Theme } from './theme';

/** The meaning of a coloured element. The theme has its colours. */
export type Tone = 'info' | 'success' | 'warning' | 'danger' | 'accent' | 'neutral';

interface ToneColors {
  fg: string;
  bg: string;
  border: string;
}

export function toneColors({ color }: Theme, tone?: Tone): ToneColors {
  switch (tone) {
    case 'info':
      return { fg: color.statusInfoText, bg: color.statusInfoBg, border: color.statusInfoBorder };
    case 'success':
      return {
        fg: color.statusSuccessText,
        bg: color.statusSuccessBg,
        border: color.statusSuccessBorder,
      };
    case 'warning':
      return {
        fg: color.statusWarningText,
        bg: color.statusWarningBg,
        border: color.statusWarningBorder,
      };
    case 'danger':
      return {
        fg: color.statusDangerText,
        bg: color.statusDangerBg,
        border: color.statusDangerBorder,
      };
    case 'accent':
      return { fg: color.accentDefault, bg: color.accentSubtle, border: color.primary300 };
    default:
      return { fg: color.textSecondary, bg: color.bgSurfaceSunken, border: color.borderDefault };
  }
}

/** The items of a grid that have no tone get these in turn. */
export const TONE_CYCLE: readonly Tone[] = ['info', 'success', 'warning', 'accent', 'danger'];
