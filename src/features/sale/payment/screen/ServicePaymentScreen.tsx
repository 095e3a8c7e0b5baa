import { SalePaymentScreen } from './SalePaymentScreen';
import { SaleKindProvider } from '../../SaleKindProvider';

export function ServicePaymentScreen() {
  return (
    <SaleKindProvider kind="service">
      <SalePaymentScreen />
    </SaleKindProvider>
  );
}
