/*
 * Shows one customer's credits below a heading with an add button. The customer's id and the add
 * permission go into the credits query, and its answer is drawn as one `CreditItem` per record.
 * Presses on the add button or on an item become a `CreditTask` handed to `onTask`, so the parent
 * decides what opens. Without the add permission, a notice takes the place of the whole section.
 */
import { StyleSheet } from 'react-native';

import { toPersianDigits } from '@/core/format/digits';
import { AppText, InlineMessage } from '@/design';
import { Answer, HeaderButton, isOutdated, Row } from '@/patterns';

import { useCreditPermissions, useCustomerCredits } from '../queries';
import type { CustomerCredit } from '../rules';
import { CreditItem } from './CreditItem';
import type { CreditTask } from './creditTask';

interface CustomerCreditsProps {
  customer: CustomerCredit;
  onTask: (task: CreditTask) => void;
}

export function CustomerCredits({ customer, onTask }: CustomerCreditsProps) {
  const permissions = useCreditPermissions();
  // Hooks must run on every render, so this one comes before the early return below. Passing
  // `canAdd` as the enabled flag keeps the request from being sent for a user who sees only the
  // notice.
  const credits = useCustomerCredits(customer.ownerNetworkId, permissions.canAdd);

  // An outdated list may lack a new credit. If it looked empty, the user might add the credit again.
  const isKnown = credits.data && !isOutdated(credits);

  if (!permissions.canAdd) {
    return <InlineMessage text="برای دیدن و تعریف اعتبارهای مشتری، نقش «افزودن اعتبار» لازم است." />;
  }
  // The count and the "no credits" text both wait for `isKnown`. A current empty list shows ۰ and
  // the text, while an outdated empty list shows neither.
  return (
    <>
      <Row>
        <AppText variant="heading5" style={styles.title}>
          اعتبارهای تعریف‌شده{isKnown && ` (${toPersianDigits(credits.data.length)})`}
        </AppText>
        <HeaderButton
          testID={`btn-credit-add-${customer.ownerNetworkId}`}
          icon="plus"
          label="افزودن اعتبار"
          onPress={() => onTask({ kind: 'form', customer })}
        />
      </Row>
      <Answer read={credits} heights={[120]} failureText="دریافت اعتبارهای مشتری انجام نشد.">
        {records =>
          records.length === 0
            ? isKnown && <AppText tone="muted">برای این مشتری اعتباری تعریف نشده است.</AppText>
            : records.map(record => (
                <CreditItem
                  key={record.creditId}
                  record={record}
                  permissions={permissions}
                  onChoose={kind => onTask({ kind, customer, record })}
                />
              ))
        }
      </Answer>
    </>
  );
}

const styles = StyleSheet.create({ title: { flex: 1 } });
