/*
 * Shows the result of a statement request as a list, together with its loading, empty and failure
 * states. The overview goes above the lines, each line is drawn as a slice of one long card, and a
 * button below asks the parent to show or hide the control lines. The list keeps no state of its
 * own.
 */
import { toPersianDigits } from '@/core/format/digits';
import type { Read } from '@/core/server/read';
import { AppButton, EmptyState } from '@/design';
import { RowList } from '@/patterns';

import { refusalOf } from '../guidance';
import { GuidanceCard } from '../parts/GuidanceCard';
import { amountColumnsOf, lineKeyOf, statementGuidanceOf, type StatementResult } from './rules';
import { StatementLineRow } from './StatementLineRow';
import { StatementLinesCard } from './StatementLinesCard';
import { StatementOverview } from './StatementOverview';

interface StatementListProps {
  statement: Read<StatementResult>;
  /**
   * Chooses the hint after a failure: complete the account tree, or define a fiscal year.
   */
  hasFiscalYear: boolean;
  hasHiddenLines: boolean;
  /**
   * Gets the wanted state, not the current one. The parent then makes a new request, since the
   * server does the filtering.
   */
  onHiddenLinesChange: (hasHiddenLines: boolean) => void;
}

export function StatementList({
  statement,
  hasFiscalYear,
  hasHiddenLines,
  onHiddenLinesChange,
}: StatementListProps) {
  // Before the first answer there is no data, so the defaults give an empty list.
  const { header, columns = [], rows = [] } = statement.data ?? {};
  // Rows without a header are not shown, as the overview needs the header.
  const lines = header ? rows : [];
  const amountColumns = amountColumnsOf(columns);
  const hiddenCount = header?.hiddenLineCount ?? 0;

  // There is no separator, because a gap would break the slices apart. The button also stays while
  // the control lines are visible, even with a count of 0, or the user could not hide them again.
  // The plain failure text comes from an empty refusal, which has no description and so gives the
  // general message; the guidance card uses the real error.
  return (
    <RowList
      testID="statement-lines"
      read={statement}
      rows={lines}
      keyOf={lineKeyOf}
      renderRow={(line, index) => (
        <StatementLinesCard
          title="ریز صورت"
          subtitle="مبالغ به ریال"
          isFirst={index === 0}
          isLast={index === lines.length - 1}
        >
          <StatementLineRow line={line} amountColumns={amountColumns} />
        </StatementLinesCard>
      )}
      ItemSeparatorComponent={null}
      // A line is much lower than a card, so more lines are rendered at a time, and fewer screens in advance.
      initialNumToRender={12}
      maxToRenderPerBatch={10}
      windowSize={5}
      header={header && lines.length > 0 && <StatementOverview header={header} lines={lines} />}
      footer={
        lines.length > 0 &&
        (hiddenCount > 0 || hasHiddenLines) && (
          <AppButton
            testID="btn-statement-hidden-lines"
            variant="secondary"
            title={
              hasHiddenLines ? 'پنهان کردن خطوط کنترلی' : `نمایش ${toPersianDigits(hiddenCount)} خط کنترلی`
            }
            accessibilityLabel={hasHiddenLines ? undefined : 'نمایش خطوط کنترلی'}
            loading={statement.isFetching}
            onPress={() => onHiddenLinesChange(!hasHiddenLines)}
          />
        )
      }
      empty={
        <EmptyState
          testID="statement-empty"
          title="برای این بازه خطی در صورت مالی نیست."
          description="بازه تاریخ را تغییر دهید یا تیک «فقط اسناد تراز» را بردارید و دوباره «نمایش گزارش» را بزنید."
        />
      }
      heights={[64, 140, 360]}
      loadingLabel="در حال بارگذاری صورت مالی"
      failureText={statementGuidanceOf({}, hasFiscalYear).message}
      renderFailure={error => (
        <GuidanceCard
          testID="statement-error"
          read={statement}
          {...statementGuidanceOf(refusalOf(error), hasFiscalYear)}
        />
      )}
    />
  );
}
