/*
 * Renders a scanned document as a card with a status badge, the facts that have a value, and a
 * link to its page in the panel. The reason for a blocked page is shown only if can_navigate is
 * exactly false.
 */
import { isolateCode } from '@/core/format/digits';
import { Badge, Card, type Tone } from '@/design';
import { Caption, FactRows, Row } from '@/patterns';

import type { ScannedDocument } from '../payloads';
import { PanelLink } from './PanelLink';
import { documentPanelPath } from './panelLinks';

const STATUSES: Record<string, { label: string; tone: Tone } | undefined> = {
  valid: { label: 'معتبر', tone: 'success' },
  draft: { label: 'پیش‌نویس', tone: 'warning' },
  canceled: { label: 'ابطال‌شده', tone: 'danger' },
};

export function DocumentCard({ document, testID }: { document: ScannedDocument; testID: string }) {
  // An unknown or absent status gives undefined, not an error.
  const status = STATUSES[document.status ?? ''];
  // The service's own wording wins, while the tone still comes from the status: 'draft' with a
  // status_text shows that text in the warning tone.
  const statusLabel = document.status_text || status?.label;
  const facts = [
    { label: 'شماره', value: isolateCode(document.number) },
    { label: 'تاریخ', value: document.date },
    { label: 'صادرکننده', value: document.issuer_name },
    { label: 'مبلغ', value: document.amount_text },
  ];

  return (
    <Card title={document.title ?? ''} testID={testID}>
      {!!statusLabel && (
        <Row>
          <Badge label={statusLabel} tone={status?.tone} />
        </Row>
      )}
      <FactRows facts={facts.filter(({ value }) => value)} />
      <PanelLink path={documentPanelPath(document)} label="باز کردن سند" testID={`${testID}-open`} />
      <Caption text={document.can_navigate === false && document.block_reason_text} />
    </Card>
  );
}
