import { StyleSheet, View, type ViewProps } from 'react-native';

import { useTheme } from '@/design';

/** The frame of one entry of a list, inside a card or a sheet. */
export function ItemBox({ style, ...view }: ViewProps) {
  const { color, radius, space } = useTheme();
  return (
    <View
      {...view}
      style={[
        styles.box,
        { gap: space[2], padding: space[3], borderRadius: radius.lg, borderColor: color.borderSubtle },
        style,
      ]}
    />
  );
}

const styles = StyleSheet.create({ box: { borderWidth: 1 } });
