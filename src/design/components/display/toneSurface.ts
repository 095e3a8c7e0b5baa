import type { ViewStyle } from 'react-native';

import type { Theme } from '../../theme/theme';
import { type Tone, toneColors } from '../../theme/tones';

/** The ground under a gradient: bordered in its tone, with nothing reaching over the corners. */
export function toneSurface(theme: Theme, tone?: Tone): ViewStyle {
  return {
    overflow: 'hidden',
    backgroundColor: theme.color.bgSurface,
    borderWidth: 1,
    borderColor: toneColors(theme, tone).border,
  };
}
