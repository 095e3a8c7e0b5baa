/*
 * Puts the debt list into the report frame, whose access gate checks the debts menu path before
 * showing it.
 */
import { ReportFrame } from '../parts/ReportFrame';
import { DebtsBody } from './DebtsBody';
import { DEBTS_MENU_PATH } from './rules';

export function DebtsScreen() {
  return (
    <ReportFrame
      name="debts"
      title="بدهی‌ها"
      subtitle="بدهی به تامین‌کنندگان"
      menuPath={DEBTS_MENU_PATH}
      heights={[44, 140]}
    >
      <DebtsBody />
    </ReportFrame>
  );
}
