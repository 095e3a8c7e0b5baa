import { SaleScreen } from './SaleScreen';
import { SaleKindProvider } from '../SaleKindProvider';

export function ServiceSaleScreen() {
  return (
    <SaleKindProvider kind="service">
      <SaleScreen />
    </SaleKindProvider>
  );
}
