/*
 * Turns the name of a stage into four colours of the given theme, which the timeline uses for its
 * pills and dots. Names are compared as exact strings, so another spelling or an extra space leads
 * to the neutral colours.
 */
import type { Theme } from '../../theme/theme';

export interface StagePalette {
  background: string;
  border: string;
  text: string;
  /**
   * Equals the border in the four stages with status colours; the other palettes have a separate
   * shade for it.
   */
  dot: string;
}

/** The colours of a document's stage. An unknown stage is neutral. */
export function stagePalette({ color }: Theme, stage?: string): StagePalette {
  switch (stage) {
    case 'سفارش':
      return {
        background: color.accentSubtle,
        border: color.primary400,
        text: color.primary700,
        dot: color.primary500,
      };
    case 'رسید':
      return {
        background: color.statusSuccessBg,
        border: color.statusSuccessBorder,
        text: color.statusSuccessText,
        dot: color.statusSuccessBorder,
      };
    case 'حواله':
      return {
        background: color.statusInfoBg,
        border: color.statusInfoBorder,
        text: color.statusInfoText,
        dot: color.statusInfoBorder,
      };
    case 'سند':
      return {
        background: color.statusWarningBg,
        border: color.statusWarningBorder,
        text: color.statusWarningText,
        dot: color.statusWarningBorder,
      };
    case 'برگشت':
      return {
        background: color.statusDangerBg,
        border: color.statusDangerBorder,
        text: color.statusDangerText,
        dot: color.statusDangerBorder,
      };
    // Uses the same primary scale as the first case, but darker shades (text 900 instead of 700,
    // dot 600 instead of 500), which keeps the two apart.
    case 'چک':
      return {
        background: color.primary200,
        border: color.primary500,
        text: color.primary900,
        dot: color.primary600,
      };
    // Also reached without a stage, which `dotColor` relies on for neutral entries.
    default:
      return {
        background: color.bgSurfaceSunken,
        border: color.borderDefault,
        text: color.textSecondary,
        dot: color.borderStrong,
      };
  }
}
