import { StyleSheet, View } from 'react-native';

import { AppText, useTheme } from '@/design';

import { ActionPill } from '../ActionPill';
import type { BasketCardProps } from './BasketCard';

export function BasketActions({ basket, onOpen, onAct }: BasketCardProps) {
  const { space } = useTheme();
  const { orderHeaderId, isRejected, itemCount } = basket;
  return (
    <>
      <View style={[styles.row, { gap: space[2] }]}>
        {isRejected && (
          <ActionPill
            icon="message-alert-outline"
            label="دلیل بازگشت"
            onPress={() => onAct('reason')}
            style={styles.pill}
            testID={`btn-basket-reason-${orderHeaderId}`}
          />
        )}
        <ActionPill
          icon="format-list-bulleted"
          label="اقلام سبد"
          onPress={onOpen}
          style={styles.pill}
          testID={`btn-basket-items-${orderHeaderId}`}
        />
        <ActionPill
          icon="send-outline"
          label="فرستادن سبد"
          isFilled
          disabled={!itemCount}
          onPress={() => onAct('send')}
          style={styles.pill}
          testID={`btn-basket-send-${orderHeaderId}`}
        />
      </View>
      {!itemCount && (
        <AppText variant="caption" tone="muted">
          سبد خالی است.
        </AppText>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end' },
  // Three of them fill the card of a common phone.
  pill: { width: 102, paddingHorizontal: 0 },
});
