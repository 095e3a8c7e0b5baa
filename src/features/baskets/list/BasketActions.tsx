/*
 * Draws the buttons at the foot of a basket card. Opening goes through onOpen, while the other
 * buttons only report an action name through onAct and leave it to the parent to show something. A
 * returned basket gets an extra button for the reason.
 */
import { StyleSheet } from 'react-native';

import { AppText } from '@/design';
import { PillButton, Row } from '@/patterns';

import type { BasketCardProps } from './BasketCard';

export function BasketActions({ basket, onOpen, onAct }: BasketCardProps) {
  // A missing itemCount is treated like 0: sending is disabled and the note about the empty basket
  // appears below the buttons.
  const { orderHeaderId, isRejected, itemCount } = basket;
  return (
    <>
      <Row canWrap style={styles.row}>
        {isRejected && (
          <PillButton
            look="outlined"
            icon="message-alert-outline"
            label="دلیل بازگشت"
            onPress={() => onAct('reason')}
            style={styles.pill}
            testID={`btn-basket-reason-${orderHeaderId}`}
          />
        )}
        {/* If three buttons don't fit on one line, these two stay together, as on every other card. */}
        <Row>
          <PillButton
            look="outlined"
            icon="format-list-bulleted"
            label="اقلام سبد"
            onPress={onOpen}
            style={styles.pill}
            testID={`btn-basket-items-${orderHeaderId}`}
          />
          <PillButton
            look="filled"
            icon="send-outline"
            label="فرستادن سبد"
            disabled={!itemCount}
            onPress={() => onAct('send')}
            style={styles.pill}
            testID={`btn-basket-send-${orderHeaderId}`}
          />
        </Row>
      </Row>
      {!itemCount && (
        <AppText variant="caption" tone="muted">
          سبد خالی است.
        </AppText>
      )}
    </>
  );
}

/**
 * Three pills take 3 × 102 = 306 before the gaps. With no horizontal padding, that whole width is
 * left to the icon and label.
 */
const styles = StyleSheet.create({
  row: { justifyContent: 'flex-end' },
  // Three buttons fill the card's width on a common phone.
  pill: { width: 102, paddingHorizontal: 0 },
});
