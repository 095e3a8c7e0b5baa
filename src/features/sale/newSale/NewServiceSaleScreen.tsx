import { NewSaleScreen } from './NewSaleScreen';
import { SaleKindProvider } from '../SaleKindProvider';

export function NewServiceSaleScreen() {
  return (
    <SaleKindProvider kind="service">
      <NewSaleScreen />
    </SaleKindProvider>
  );
}
