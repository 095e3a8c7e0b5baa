/*
 * Draws a requisition in a list, for collection, shipping or history. The variant picks the icon
 * and the sections: the collection chips are left out in the history, and the invoice badge and
 * carrier lines are left out during collection. Texts and tones come from the rules, and
 * `CardLine` drops the lines that have no value, so few fields need a check here.
 */
import type { ComponentProps } from 'react';

import { formatCode, MISSING } from '@/core/format/money';
import { AppText, Badge } from '@/design';

import { CardFigures, CardHead, ListCard, RouteLine } from '../../kit';
import {
  destinationOf,
  isAwaitingInvoice,
  kindToneOf,
  requisitionTitleOf,
  type RequisitionRow,
} from '../rules';
import { freightText } from '../transport';
import { CardLine } from './CardLine';
import { CollectionWarehouseChips } from './CollectionWarehouseChips';

/**
 * The keys double as the type of `variant`, so a new variant starts with its icon here.
 */
const ICONS = {
  collection: 'dolly',
  shipping: 'truck-delivery-outline',
  history: 'truck-check-outline',
} as const;

interface RequisitionCardProps extends Pick<
  ComponentProps<typeof ListCard>,
  'onPress' | 'onMore' | 'selection' | 'testID'
> {
  row: RequisitionRow;
  variant: keyof typeof ICONS;
}

export function RequisitionCard({ row, variant, ...card }: RequisitionCardProps) {
  const title = requisitionTitleOf(row);
  // True for shipping and for history, so a variant added later also counts as a shipment unless
  // this test changes.
  const isShipment = variant !== 'collection';

  // The supplier's name stands in for a missing customer in the subtitle, but not in the spoken
  // label. A missing mobile number skips `formatCode` and reaches `CardLine` as it is, which then
  // hides the line. A missing bill number keeps its line, with a text that says none is
  // registered.
  return (
    <ListCard
      {...card}
      label={[title, row.detailOwnerBusinessName].filter(Boolean).join('، ')}
      moreLabel={`عملیات ${title}`}
    >
      <CardHead
        icon={ICONS[variant]}
        isChecked={card.selection?.selected}
        subtitle={row.detailOwnerBusinessName || row.ownerSourceName || MISSING}
        moment={row.insertDate}
      >
        <AppText variant="heading4">{formatCode(row.factorId)}</AppText>
        {!!row.requisitionKindDesc && <Badge label={row.requisitionKindDesc} tone={kindToneOf(row)} />}
        {isShipment && isAwaitingInvoice(row) && (
          <Badge label="بی‌فاکتور" tone="warning" testID={`${card.testID}-no-invoice`} />
        )}
      </CardHead>
      {!!(row.fromWarehouseName || row.toWarehouseName) && (
        <RouteLine from={row.fromWarehouseName} to={row.toWarehouseName} />
      )}
      {variant !== 'history' && (
        <CollectionWarehouseChips value={row.collectionWarehouses} testID={`${card.testID}-warehouses`} />
      )}
      <CardFigures
        figures={[
          { label: 'شماره مرجع', value: formatCode(row.referenceId) },
          { label: 'اقلام', value: formatCode(row.rdCountRows) },
          { label: 'مجموع کالاها', value: formatCode(row.rdSumQty) },
        ]}
      />
      {isShipment && (
        <>
          <CardLine label="شماره بارنامه:" value={formatCode(givenText(row.billOfLanding) ?? 'ثبت نشده')} />
          <CardLine label="باربری:" value={givenText(row.transporterCompanyName)} />
          <CardLine label="کرایه:" value={freightText(row)} />
        </>
      )}
      <CardLine label="مقصد:" value={destinationOf(row)} />
      <CardLine label="موبایل:" value={row.buyerMobile && formatCode(row.buyerMobile)} />
    </ListCard>
  );
}

/** If nobody has filled in a carrier field, the server sends spaces or a zero. */
function givenText(text: string | null | undefined): string | null {
  // '  ' and ' 0 ' both give null, while ' 12 ' gives '12'. The zero is compared after trimming,
  // because the spaces around it would otherwise make it look like a real value.
  const trimmed = text?.trim();
  return trimmed && trimmed !== '0' ? trimmed : null;
}
