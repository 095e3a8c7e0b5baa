/*
 * Lays out the top of a debt card: an icon, the name with the code below it, and a deadline badge
 * if there is a deadline.
 */
import { StyleSheet, View } from 'react-native';

import { formatCode } from '@/core/format/money';
import { AppText, type Tone } from '@/design';
import { IconBadge, IconTile, Row } from '@/patterns';

interface DebtHeadlineProps {
  name: string;
  /**
   * Null, undefined and '' hide the code's line, but a code of 0 is shown.
   */
  code: number | string | null | undefined;
  /**
   * Spread into the badge, so its keys must be prop names of IconBadge.
   */
  deadline: { text: string; tone: Tone } | null;
}

export function DebtHeadline({ name, code, deadline }: DebtHeadlineProps) {
  return (
    <Row canWrap>
      <IconTile icon="file-document-outline" size={36} />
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
      {deadline && <IconBadge icon="alert-circle-outline" {...deadline} style={styles.badge} />}
    </Row>
  );
}

/**
 * The automatic start margin pushes the badge to the end edge, on the name's line or below it.
 */
const styles = StyleSheet.create({
  // If the badge would leave less width than this for the name, it moves below the name.
  texts: { flexGrow: 1, flexBasis: 120 },
  code: { alignSelf: 'flex-start' },
  badge: { alignSelf: 'center', marginStart: 'auto' },
});
