/*
 * Places the cash flow report inside the common report frame and gives that frame its titles and
 * menu path.
 */
import { ReportFrame } from '../parts/ReportFrame';
import { CashFlowBody } from './CashFlowBody';
import { CASH_FLOW_MENU_PATH } from './rules';

export function CashFlowScreen() {
  return (
    <ReportFrame
      name="cash-flow"
      title="جریان نقدی"
      subtitle="پیش‌بینی مطالبات و بدهی‌ها"
      menuPath={CASH_FLOW_MENU_PATH}
      heights={[44, 180]}
    >
      <CashFlowBody />
    </ReportFrame>
  );
}
