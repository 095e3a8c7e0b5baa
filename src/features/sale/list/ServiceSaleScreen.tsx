/*
 * Shows `SaleScreen` for services by setting the kind around it.
 */
import { SaleKindProvider } from '../SaleKindProvider';
import { SaleScreen } from './SaleScreen';

export function ServiceSaleScreen() {
  return (
    <SaleKindProvider kind="service">
      <SaleScreen />
    </SaleKindProvider>
  );
}
