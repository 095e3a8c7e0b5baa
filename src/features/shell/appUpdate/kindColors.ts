/*
 * Picks a tone's text and background colours, with a muted pair for "neutral".
 */
import { type Theme, type Tone, toneColors } from '@/design';

export function kindColors(theme: Theme, tone: Tone): { fg: string; bg: string } {
  return tone === 'neutral'
    ? { fg: theme.color.textMuted, bg: theme.color.bgSurfaceSunken }
    : toneColors(theme, tone);
}
