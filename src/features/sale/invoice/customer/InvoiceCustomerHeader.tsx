/*
 * Shows an invoice's customer as a closed card with one title line, which a press opens into a
 * full card with actions and facts. Whether the card is open and whether the address sheet is
 * shown is local state, while changing the customer and showing the history are left to the
 * caller's callbacks. Both forms use the same title and the same outer testID.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { textOf } from '@/core/server/records';
import { AppText, Avatar, BottomSheet, Card, useTheme } from '@/design';
import { Icon, IconBadge, Row, SquareButton } from '@/patterns';

import { IconCaption } from '../../parts/IconCaption';
import type { OrderHeader } from '../../records';
import { ClosedCard } from '../parts/ClosedCard';
import { CustomerFacts } from './CustomerFacts';
import { customerTitle } from './rules';

interface InvoiceCustomerHeaderProps {
  header: OrderHeader;
  /**
   * An empty text hides the badge, but the button around it stays and can still close the card.
   */
  stateLabel: string;
  kindLabel: string;
  /** Missing if the customer can't be changed. */
  onChangeCustomer?: () => void;
  /**
   * Offered in the open card whether or not the customer can be changed.
   */
  onHistory: () => void;
}

export function InvoiceCustomerHeader(props: InvoiceCustomerHeaderProps) {
  const { header, stateLabel, kindLabel, onChangeCustomer, onHistory } = props;
  const { color, iconSize, radius } = useTheme();
  // The state lasts as long as the component is mounted, so a renewed header doesn't close an open
  // card.
  const [isOpen, setIsOpen] = useState(false);
  // The address sheet is rendered inside the open card only, so this has no effect while the card
  // is closed.
  const [isAddressShown, setIsAddressShown] = useState(false);
  // The trimmed name also gives the avatar its initial. Without the trim, a leading space would
  // become the initial, and because a space is truthy the question mark wouldn't replace it.
  const name = textOf(header.fullName).trim();
  const title = customerTitle(name, header.detailCode);
  const tinted = { backgroundColor: color.accentSubtle };

  // This early return has to stay below all the hooks, so that they run in the same order in both
  // forms.
  if (!isOpen) {
    return (
      <View testID="sale-invoice-header">
        <ClosedCard
          testID="btn-customer-header-open"
          label={`نمایش مشخصات مشتری ${title}`}
          onOpen={() => setIsOpen(true)}
        >
          <AppText testID="sale-invoice-customer-title" variant="heading5" numberOfLines={1}>
            {title}
          </AppText>
        </ClosedCard>
      </View>
    );
  }
  return (
    <Card testID="sale-invoice-header">
      <Row>
        <Pressable
          testID="btn-customer-header-close"
          accessibilityRole="button"
          accessibilityLabel="بستن مشخصات مشتری"
          aria-expanded
          onPress={() => setIsOpen(false)}
          style={styles.close}
        >
          <Row gap={1}>
            {!!stateLabel && (
              <IconBadge
                icon="file-document-outline"
                tone="accent"
                text={stateLabel}
                style={{ borderRadius: radius.full }}
              />
            )}
            <Icon name="chevron-up" size={iconSize.lg} color={color.textMuted} />
          </Row>
        </Pressable>
        {onChangeCustomer && (
          <SquareButton
            testID="btn-change-customer"
            icon="pencil"
            label="تغییر مشتری"
            onPress={onChangeCustomer}
            style={tinted}
          />
        )}
        <SquareButton
          testID="btn-customer-history"
          icon="history"
          label="تاریخچه تغییر مشتری"
          onPress={onHistory}
          style={tinted}
        />
        <SquareButton
          testID="btn-customer-address"
          icon="map-marker-outline"
          label="آدرس مشتری"
          onPress={() => setIsAddressShown(true)}
          style={tinted}
        />
      </Row>
      <Row gap={3}>
        <Avatar initials={name.charAt(0) || '؟'} />
        <View style={styles.fill}>
          <AppText variant="heading5" numberOfLines={2}>
            {title}
          </AppText>
          <IconCaption icon="account-outline" text={kindLabel} />
        </View>
      </Row>
      <CustomerFacts header={header} />
      <BottomSheet
        testID="sheet-customer-address"
        visible={isAddressShown}
        title="آدرس مشتری"
        onClose={() => setIsAddressShown(false)}
      >
        <Row>
          <Icon name="map-marker-outline" size={iconSize.lg} color={color.textLink} />
          <AppText style={styles.fill}>{header.address || 'آدرسی برای این مشتری ثبت نشده است.'}</AppText>
        </Row>
      </BottomSheet>
    </Card>
  );
}

/**
 * The close area takes the width that the square buttons leave and the full height of the row, so
 * the press target is much larger than the badge and the arrow.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  close: { flex: 1, alignSelf: 'stretch', justifyContent: 'center' },
});
