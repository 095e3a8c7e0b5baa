/*
 * Opens the new-sale screen with the sale kind set to services.
 */
import { SaleKindProvider } from '../SaleKindProvider';
import { NewSaleScreen } from './NewSaleScreen';

export function NewServiceSaleScreen() {
  return (
    <SaleKindProvider kind="service">
      <NewSaleScreen />
    </SaleKindProvider>
  );
}
