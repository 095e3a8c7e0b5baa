/*
 * Shows one transfer, looked up by the id in the route, together with the sheets that confirm
 * actions on it. The detail stores the action to confirm through onAsk, and the sheets below read
 * it from the shared state. When the lookup finds nothing, the lists it searched go to a
 * placeholder that takes the place of the detail.
 */
import { useState } from 'react';

import { useLastShown, useMoves, useRenewOnReturn, useRouteParams } from '@/patterns';

import { MissingDetail, WarehouseScreen } from '../../kit';
import { useTransferRow } from '../queries';
import { transferTitleOf } from '../texts';
import { type Confirmation, ConfirmationSheets } from './ConfirmationSheets';
import { TransferDetail } from './TransferDetail';

export function TransferDetailScreen() {
  const { id } = useRouteParams('id');
  const { goBack, returnTo } = useMoves();
  const { found, lists } = useTransferRow(id);
  useRenewOnReturn(lists);
  const row = found?.row;
  // The confirmation is still shown when it has deleted the transfer.
  const lastRow = useLastShown(row);
  // Null means that nothing is being asked. The state lives here and not in the detail, because
  // the detail is unmounted as soon as the transfer is no longer found, while the sheets stay with
  // the last row.
  const [confirmation, setConfirmation] = useState<Confirmation | null>(null);

  return (
    <WarehouseScreen
      title={row ? transferTitleOf(row) : 'جزئیات حواله'}
      subtitle={row && `${row.senderWarehouseName ?? ''} ← ${row.receiverWarehouseName ?? ''}`}
      onBack={() => goBack('/warehouse/transfer')}
      testID="screen-transfer-detail"
      headerTestID="transfer-detail-header"
    >
      {found ? (
        <TransferDetail {...found} lists={lists} onAsk={setConfirmation} />
      ) : (
        <MissingDetail
          list={lists}
          height={200}
          failureText="دریافت حواله انجام نشد."
          missingText="این حواله پیدا نشد یا به آن دسترسی ندارید."
          testID="transfer-detail-missing"
        />
      )}
      {lastRow && (
        <ConfirmationSheets
          confirmation={confirmation}
          row={lastRow}
          onClose={() => setConfirmation(null)}
          onLeave={status => returnTo({ pathname: '/warehouse/transfer', params: { status } })}
        />
      )}
    </WarehouseScreen>
  );
}
