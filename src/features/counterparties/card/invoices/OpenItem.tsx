/*
 * Shows one item within an invoice, with its delay as a badge and its remarks below. The subtitle
 * and the return text may be null; Note then draws nothing, so they need no condition here.
 */
import { StyleSheet, View } from 'react-native';

import { AppText, Badge } from '@/design';
import { Row } from '@/patterns';

import { Note } from '../parts/Note';
import type { OpenItemView } from './rules';

export function OpenItem({ item }: { item: OpenItemView }) {
  return (
    <View testID={`open-item-${item.key}`}>
      <Row>
        <AppText variant="caption" style={styles.title}>
          {item.title}
        </AppText>
        <Badge label={item.overdue.text} tone={item.overdue.tone} />
      </Row>
      <Note text={`سررسید ${item.dueDate} · مانده ${item.remain}`} />
      <Note text={item.subtitle} />
      <Note text={item.returnText} />
    </View>
  );
}

const styles = StyleSheet.create({ title: { flex: 1 } });
