/*
 * Puts the receivables report inside the shared report frame, giving it the titles and the menu
 * path; state and data live in `FollowupBody`.
 */
import { ReportFrame } from '../parts/ReportFrame';
import { FollowupBody } from './FollowupBody';
import { RECEIVABLES_MENU_PATH } from './rules';

export function ReceivablesFollowupScreen() {
  return (
    <ReportFrame
      name="receivables"
      title="پیگیری مطالبات"
      subtitle="سررسید و مانده مطالبات به تفکیک بُعد"
      menuPath={RECEIVABLES_MENU_PATH}
      heights={[120]}
    >
      <FollowupBody />
    </ReportFrame>
  );
}
