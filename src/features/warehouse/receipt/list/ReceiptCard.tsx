/*
 * Draws one requisition as a card with its reference, bill number, origin and carrier. The press
 * handler, selection and test ID go on to ListCard unchanged, and the selection also sets the
 * check mark in the head.
 */
import type { ComponentProps } from 'react';

import { formatCode, MISSING } from '@/core/format/money';
import { AppText, Badge } from '@/design';
import { IconLine } from '@/patterns';

import { CardFigures, CardHead, ListCard } from '../../kit';
import { isInitialStock, originOf, type RequisitionRow } from '../../requisitions/rules';

interface ReceiptCardProps extends Pick<ComponentProps<typeof ListCard>, 'onPress' | 'selection' | 'testID'> {
  row: RequisitionRow;
}

/**
 * The subtitle falls back from warehouseName to toWarehouseName and then to MISSING, and an empty
 * name counts as absent. For the origin, only null or undefined does.
 */
export function ReceiptCard({ row, ...card }: ReceiptCardProps) {
  const bill = formatCode(row.billOfLanding);
  const title = `مرجع ${formatCode(row.referenceId)}`;
  return (
    <ListCard {...card} label={`بارنامه ${bill}، ${title}`}>
      <CardHead
        icon="package-variant-closed-check"
        isChecked={card.selection?.selected}
        subtitle={row.warehouseName || row.toWarehouseName || MISSING}
        moment={row.orderDate}
      >
        <AppText variant="heading4">{title}</AppText>
        {isInitialStock(row) && <Badge label="موجودی اولیه" tone="info" />}
      </CardHead>
      <CardFigures
        figures={[
          { label: 'شماره بارنامه', value: bill },
          { label: 'مبدا', value: originOf(row) ?? MISSING, isWords: true },
        ]}
      />
      <IconLine icon="truck-outline" text={row.transporterCompanyName} />
    </ListCard>
  );
}
