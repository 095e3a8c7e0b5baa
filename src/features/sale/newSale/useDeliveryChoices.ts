import { useBuyerWarehouses, usePullSources } from '../buyers/queries';
import { warehouseChoices } from '../choices';
import { useSaleKind } from '../SaleKindProvider';
import { effectiveDelivery, type NewSaleForm } from './form';

export type DeliveryChoices = ReturnType<typeof useDeliveryChoices>;

/** Where the chosen buyer's goods can go and come from, and what that makes of the form's delivery. */
export function useDeliveryChoices({ buyer, delivery }: NewSaleForm) {
  const { service } = useSaleKind();
  const buyerId = service ? '' : (buyer?.shopNetworkId ?? '');
  const warehousesRead = useBuyerWarehouses(buyerId);
  const warehouses = warehouseChoices(warehousesRead.data);
  const pullSources = (usePullSources(buyerId).data ?? []).map(({ ownerSourceId, ownerSourceName }) => ({
    value: ownerSourceId,
    label: ownerSourceName ?? '',
  }));
  return {
    warehousesRead,
    warehouses,
    pullSources,
    delivery: effectiveDelivery(delivery, warehouses, pullSources),
  };
}
