/*
 * Puts StatementsBody, which holds all the state and requests, into the common report frame with
 * the statements' title and menu path.
 */
import { ReportFrame } from '../parts/ReportFrame';
import { FINANCIAL_STATEMENTS_MENU_PATH } from './rules';
import { StatementsBody } from './StatementsBody';

export function FinancialStatementsScreen() {
  return (
    <ReportFrame
      name="statements"
      title="صورت‌های مالی"
      subtitle="سود و زیان و ترازنامه"
      menuPath={FINANCIAL_STATEMENTS_MENU_PATH}
      heights={[44, 240]}
    >
      <StatementsBody />
    </ReportFrame>
  );
}
