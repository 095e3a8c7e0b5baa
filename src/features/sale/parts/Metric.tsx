import { type StyleProp, View, type ViewStyle } from 'react-native';

import { AppText, type GlyphName } from '@/design';

import { IconCaption } from './IconCaption';

const VARIANTS = { small: 'heading6', plain: 'label', main: 'heading4' } as const;

interface MetricProps {
  icon: GlyphName;
  label: string;
  value: string;
  size?: keyof typeof VARIANTS;
  /** The maximum number of lines for the value; 0 for no limit. */
  lines?: number;
  style?: StyleProp<ViewStyle>;
}

/** A value below its caption. */
export function Metric({ icon, label, value, size = 'plain', lines = 1, style }: MetricProps) {
  return (
    <View style={style}>
      <IconCaption icon={icon} text={label} />
      <AppText variant={VARIANTS[size]} tone={size === 'main' ? 'accent' : 'primary'} numberOfLines={lines}>
        {value}
      </AppText>
    </View>
  );
}
