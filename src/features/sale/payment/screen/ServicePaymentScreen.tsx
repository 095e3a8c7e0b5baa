/*
 * Renders the shared payment screen with the sale kind fixed to service.
 */
import { SaleKindProvider } from '../../SaleKindProvider';
import { SalePaymentScreen } from './SalePaymentScreen';

export function ServicePaymentScreen() {
  return (
    <SaleKindProvider kind="service">
      <SalePaymentScreen />
    </SaleKindProvider>
  );
}
