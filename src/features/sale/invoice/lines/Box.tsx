import { StyleSheet, View } from 'react-native';

import { AppText, useTheme } from '@/design';

/** Shown instead of a field if its value can't be changed. */
export function Box({ text }: { text: string }) {
  const { color, component } = useTheme();
  return (
    <View style={[styles.box, { borderRadius: component.fieldRadius, backgroundColor: color.bgCanvas }]}>
      <AppText variant="label" numberOfLines={1}>
        {text}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({ box: { minHeight: 42, alignItems: 'center', justifyContent: 'center' } });
