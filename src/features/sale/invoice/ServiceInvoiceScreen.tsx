/*
 * Shows the sale invoice screen with the sale kind set to service.
 */
import { SaleKindProvider } from '../SaleKindProvider';
import { SaleInvoiceScreen } from './SaleInvoiceScreen';

export function ServiceInvoiceScreen() {
  return (
    <SaleKindProvider kind="service">
      <SaleInvoiceScreen />
    </SaleKindProvider>
  );
}
