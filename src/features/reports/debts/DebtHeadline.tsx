import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { StyleSheet, View } from 'react-native';

import { formatCode } from '@/core/format/money';
import { AppText, type Tone, toneColors, useTheme } from '@/design';
import { Row } from '@/patterns';

interface DebtHeadlineProps {
  name: string;
  code: number | string | null | undefined;
  deadline: { text: string; tone: Tone } | null;
}

export function DebtHeadline({ name, code, deadline }: DebtHeadlineProps) {
  const theme = useTheme();
  const { component, iconSize, radius, space } = theme;
  const accent = toneColors(theme, 'accent');
  const badge = toneColors(theme, deadline?.tone);

  return (
    <Row canWrap>
      <View style={[styles.tile, { borderRadius: radius.lg, backgroundColor: accent.bg }]}>
        <MaterialCommunityIcons name="file-document-outline" size={iconSize.md} color={accent.fg} />
      </View>
      <View style={styles.texts}>
        <AppText variant="label" numberOfLines={1}>
          {name}
        </AppText>
        {code != null && code !== '' && (
          <AppText variant="caption" tone="muted" style={styles.code}>
            {formatCode(code)}
          </AppText>
        )}
      </View>
      {deadline && (
        <Row
          gap={1}
          style={[
            styles.badge,
            {
              paddingHorizontal: space[2],
              borderRadius: component.badgeRadius,
              backgroundColor: badge.bg,
            },
          ]}
        >
          <MaterialCommunityIcons name="alert-circle-outline" size={iconSize.xs} color={badge.fg} />
          <AppText variant="caption" style={{ color: badge.fg }}>
            {deadline.text}
          </AppText>
        </Row>
      )}
    </Row>
  );
}

const styles = StyleSheet.create({
  tile: { width: 36, height: 36, alignItems: 'center', justifyContent: 'center' },
  // Where the badge would leave the name less than this, the badge goes below.
  texts: { flexGrow: 1, flexShrink: 1, flexBasis: 120 },
  code: { alignSelf: 'flex-start', writingDirection: 'ltr' },
  badge: { marginStart: 'auto', paddingVertical: 2 },
});
