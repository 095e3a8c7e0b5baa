/*
 * Draws the pressable top of a customer's card: icon, name, optional code, status badge and
 * chevron. It keeps no state: the parent passes `isOpen` and changes it through `onToggle`. The
 * name and status are derived once from the customer and feed both the visible texts and the
 * accessibility label.
 */
import { Pressable, StyleSheet, View } from 'react-native';

import { formatCode } from '@/core/format/money';
import { AppText, Badge, type Tone, useTheme } from '@/design';
import { Icon } from '@/patterns';

import { type CreditStatus, type CustomerCredit, customerName, STATUS_LABELS, statusOf } from '../rules';

/**
 * Typed as a `Record` over `CreditStatus`, so a new status does not compile until it has a tone
 * here.
 */
const STATUS_TONES: Record<CreditStatus, Tone> = {
  active: 'success',
  limited: 'danger',
  inactive: 'neutral',
};

interface CustomerHeaderProps {
  customer: CustomerCredit;
  /**
   * Changes the chevron and the expanded state told to screen readers; the body itself is drawn
   * elsewhere.
   */
  isOpen: boolean;
  onToggle: () => void;
}

/** The upper half of a customer's card; `CustomerBody` is the lower half. */
export function CustomerHeader({ customer, isOpen, onToggle }: CustomerHeaderProps) {
  const { color, component, iconSize, space } = useTheme();
  // The visible name is cut to one line, but the accessibility label holds it in full.
  const name = customerName(customer);
  // Derived from the figures, not sent as a field. With `activeCredit` 100 and
  // `remainingActiveCredit` 0 it is 'limited', which gives the badge the 'danger' tone.
  const status = statusOf(customer);
  return (
    // The background behind the round corners hides the rows that scroll under the header.
    <View style={{ backgroundColor: color.bgCanvas }}>
      <Pressable
        testID={`btn-credit-customer-${customer.ownerNetworkId}`}
        accessibilityRole="button"
        accessibilityLabel={`${name}، ${STATUS_LABELS[status]}`}
        aria-expanded={isOpen}
        onPress={onToggle}
        style={({ pressed }) => [
          styles.header,
          {
            gap: space[2],
            padding: space[3],
            borderTopStartRadius: component.cardRadius,
            borderTopEndRadius: component.cardRadius,
            borderColor: color.borderSubtle,
            backgroundColor: pressed ? color.bgSurfaceSunken : color.bgSurface,
          },
        ]}
      >
        <Icon name="account-outline" size={iconSize.lg} color={color.accentDefault} />
        <View style={styles.texts}>
          <AppText variant="heading5" numberOfLines={1}>
            {name}
          </AppText>
          {customer.detailCode != null && (
            <AppText variant="caption" tone="muted">
              کد مشتری: {formatCode(customer.detailCode)}
            </AppText>
          )}
        </View>
        <View>
          <Badge label={STATUS_LABELS[status]} tone={STATUS_TONES[status]} />
        </View>
        <Icon name={isOpen ? 'chevron-up' : 'chevron-down'} size={iconSize.lg} color={color.textSecondary} />
      </Pressable>
    </View>
  );
}

/**
 * `texts` takes the width that the icons and badge leave, so a long name is shortened instead of
 * pushing them out of the row.
 */
const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', borderWidth: 1 },
  texts: { flex: 1 },
});
