/*
 * Draws one order queue as a row: the open count, an icon, the title with the ages, and the status
 * with the share of late orders. One tone, taken from the queue's status, colours the count, the
 * icon and the badge. The row is a single accessible element, so its label repeats the main
 * figures in words.
 */
import { StyleSheet, View } from 'react-native';

import { AppText, Badge, toneColors, useTheme } from '@/design';
import { Icon } from '@/patterns';

import { count, digits, nameOf, percent } from '../rules';
import { latinTerm, type QueueEntry, queueTone } from './rules';

export function QueueRow({ queue }: { queue: QueueEntry }) {
  const theme = useTheme();
  const { color, iconSize, radius, space } = theme;
  const { key, openCount, avgAgeDays, maxAgeDays, overSlaPercent } = queue;
  // Resolved once, because the texts and the accessibility label both use them.
  const [title, status] = [nameOf(queue.title), nameOf(queue.statusTitle)];
  // Status 1 gives success, 2 warning and 3 danger; another number falls back to neutral.
  const tone = queueTone(queue);
  // The foreground colours the count and icon, the background fills the box around the icon.
  const { fg, bg } = toneColors(theme, tone);
  return (
    <View
      testID={`queue-${key}`}
      accessible
      accessibilityLabel={`${title}، ${count(openCount)} باز، ${status}، خارج از SLA ${percent(overSlaPercent)}`}
      style={[styles.row, { gap: space[2], paddingTop: space[3], borderTopColor: color.borderSubtle }]}
    >
      <View style={styles.open}>
        <AppText variant="heading3" style={{ color: fg }}>
          {count(openCount)}
        </AppText>
        <AppText variant="caption" tone="muted">
          باز
        </AppText>
      </View>
      <View style={{ padding: space[1], borderRadius: radius.md, backgroundColor: bg }}>
        <Icon name="file-document-outline" size={iconSize.md} color={fg} />
      </View>
      <View style={styles.texts}>
        <AppText variant="label">{title}</AppText>
        <AppText variant="caption" tone="muted">
          {`میانگین سن ${digits(avgAgeDays)} روز · بیشترین ${digits(maxAgeDays)} روز`}
        </AppText>
      </View>
      <View style={[styles.end, { gap: space[1] }]}>
        <View>
          <Badge label={status} tone={tone} />
        </View>
        <AppText variant="caption" tone="muted">
          {`خارج از ${latinTerm('SLA')}: ${percent(overSlaPercent, 0)}`}
        </AppText>
      </View>
    </View>
  );
}

/**
 * `texts` takes the free width, which pushes the status to the far end. The minimum width of
 * `open` keeps titles aligned between counts of one and two narrow digits.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', borderTopWidth: 1 },
  open: { minWidth: 24, alignItems: 'center' },
  texts: { flex: 1 },
  end: { alignItems: 'flex-end' },
});
