/*
 * Shows the requested, stocked and allocated amounts of one line in a row that can wrap. It only
 * displays what it is given; the caller does the sums.
 */
import { formatCode } from '@/core/format/money';
import { AppText, Badge } from '@/design';
import { Row } from '@/patterns';

interface AllocationFiguresProps {
  requested: number;
  /** Null while no warehouse is known. */
  stock: number | null;
  allocated: number;
}

export function AllocationFigures({ requested, stock, allocated }: AllocationFiguresProps) {
  // With 10 requested and 7 allocated, the last figure is 3 remaining. From 10 upwards the badge
  // replaces it, so a negative remainder never shows.
  return (
    <Row gap={3} canWrap>
      <Figure label="درخواست:" value={requested} />
      <Figure label="موجودی فیزیکی:" value={stock} />
      <Figure label="تخصیص‌یافته:" value={allocated} testID="allocation-total" />
      {allocated < requested ? (
        <Figure label="باقیمانده:" value={requested - allocated} />
      ) : (
        <Badge label="تخصیص کامل شد" tone="success" />
      )}
    </Row>
  );
}

function Figure({ label, value, testID }: { label: string; value: number | null; testID?: string }) {
  return (
    <Row gap={1}>
      <AppText variant="caption" tone="muted">
        {label}
      </AppText>
      <AppText testID={testID} variant="heading5">
        {formatCode(value)}
      </AppText>
    </Row>
  );
}
