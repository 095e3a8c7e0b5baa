import { SaleInvoiceScreen } from './SaleInvoiceScreen';
import { SaleKindProvider } from '../SaleKindProvider';

export function ServiceInvoiceScreen() {
  return (
    <SaleKindProvider kind="service">
      <SaleInvoiceScreen />
    </SaleKindProvider>
  );
}
