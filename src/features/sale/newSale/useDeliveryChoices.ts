/*
 * Reads the warehouses and pull sources of the chosen buyer and fits the entered delivery to them.
 * The result changes as the lists arrive, without writing to the form.
 */
import { useBuyerWarehouses, usePullSources } from '../buyers/queries';
import { warehouseChoices } from '../choices';
import { useSaleKind } from '../SaleKindProvider';
import { effectiveDelivery, type NewSaleForm } from './form';

export type DeliveryChoices = ReturnType<typeof useDeliveryChoices>;

/** The warehouses and pull sources of the chosen buyer, and the delivery that is possible with them. */
export function useDeliveryChoices({ buyer, delivery }: NewSaleForm) {
  const { service } = useSaleKind();
  // A service sale has no delivery fields, so it passes no buyer id. The hooks below must still
  // run on each render.
  const buyerId = service ? '' : (buyer?.shopNetworkId ?? '');
  const warehousesRead = useBuyerWarehouses(buyerId);
  const warehouses = warehouseChoices(warehousesRead.data);
  // Until the sources are loaded the list is empty, and the effective delivery has no source. The
  // entered one stays in the form and counts again once it is offered.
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
