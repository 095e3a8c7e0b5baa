/*
 * Opens one requisition from the collection list and holds the action that the user has asked for.
 * The detail reports a kind, this screen joins it with the row, and the sheets take over from
 * there. Going back and finishing an action leave the screen in the same way.
 */
import { useState } from 'react';

import { useMoves } from '@/patterns';

import { useCollectionList } from '../../requisitions/queries';
import { RequisitionScreen } from '../../requisitions/widgets/RequisitionScreen';
import { type CollectionAction, CollectionSheets } from '../CollectionSheets';
import { CollectionDetail } from './CollectionDetail';

export function CollectionDetailScreen() {
  const { goBack } = useMoves();
  const list = useCollectionList();
  // Null while nothing is asked. The row is stored with the kind, so the sheets keep the row that
  // the question was about.
  const [action, setAction] = useState<CollectionAction | null>(null);
  const leave = () => goBack('/warehouse/ready-for-collection');

  return (
    <RequisitionScreen
      list={list}
      failureText="دریافت درخواست با خطا مواجه شد."
      missingText="این درخواست دیگر در فهرست جمع‌آوری نیست."
      onBack={leave}
      renderDetail={row => <CollectionDetail row={row} onAsk={kind => setAction({ kind, row })} />}
      name="collection"
    >
      <CollectionSheets action={action} onClose={() => setAction(null)} onDone={leave} />
    </RequisitionScreen>
  );
}
