/*
 * Puts the name of a customer or supplier beside a badge that tells whether it is active.
 */
import { StyleSheet, View } from 'react-native';

import { AppText, Badge, useTheme } from '@/design';

export function PartnerHeadline({ title, isActive }: { title: string; isActive: boolean }) {
  const { space } = useTheme();
  return (
    <View style={[styles.line, { gap: space[2] }]}>
      <AppText variant="heading5" numberOfLines={2} style={styles.title}>
        {title}
      </AppText>
      <Badge label={isActive ? 'فعال' : 'غیرفعال'} tone={isActive ? 'success' : 'neutral'} />
    </View>
  );
}

/**
 * The title takes the width the badge leaves, so a long name wraps within it.
 */
const styles = StyleSheet.create({ line: { flexDirection: 'row' }, title: { flex: 1 } });
