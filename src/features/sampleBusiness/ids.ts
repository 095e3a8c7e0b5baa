const KINDS = [
  'business',
  'person',
  'customer',
  'supplier',
  'good',
  'marketItem',
  'baseItem',
  'category',
  'brand',
  'warehouse',
  'order',
  'orderLine',
  'grade',
  'province',
  'city',
  'fiscalYear',
  'account',
  'receipt',
  'cheque',
  'document',
  'requisition',
  'ticket',
  'message',
  'other',
] as const;

export type SampleKind = (typeof KINDS)[number];

/** A GUID text. Each record has its own, which is the same in every run. */
export function sampleId(kind: SampleKind, number: number): string {
  const prefix = String(KINDS.indexOf(kind) + 10).padStart(8, '0');
  return `${prefix}-0000-4000-8000-${String(number).padStart(12, '0')}`;
}
