import type { ReactNode } from 'react';

import type { Read } from '@/core/server/read';
import { useRenewOnReturn, useRouteParams } from '@/patterns';

import { MissingDetail, WarehouseScreen } from '../../kit';
import { findRequisition, type RequisitionRow, requisitionTitleOf } from '../rules';

interface RequisitionScreenProps {
  /** All requisitions of the stage. */
  list: Read<RequisitionRow[]>;
  titleOf?: (row: RequisitionRow) => string;
  failureText: string;
  missingText: string;
  onBack: () => void;
  renderDetail: (row: RequisitionRow) => ReactNode;
  /** The screen's sheets. They stay open when their requisition has left the list. */
  children: ReactNode;
  /** The stage's name in its test ids. */
  name: string;
}

const itemsTitleOf = (row: RequisitionRow) => `اقلام ${requisitionTitleOf(row)}`;

/** The screen of the requisition that the route names, as long as it is in the list of its stage. */
export function RequisitionScreen({
  list,
  titleOf = itemsTitleOf,
  onBack,
  renderDetail,
  children,
  name,
  ...texts
}: RequisitionScreenProps) {
  const { id } = useRouteParams('id');
  const row = findRequisition(list.data, id);
  useRenewOnReturn(list);

  return (
    <WarehouseScreen
      title={row ? titleOf(row) : 'اقلام درخواست'}
      subtitle={row?.detailOwnerBusinessName}
      onBack={onBack}
      testID={`screen-${name}-detail`}
      headerTestID={`${name}-detail-header`}
    >
      {row ? renderDetail(row) : <MissingDetail {...texts} list={list} testID={`${name}-detail-missing`} />}
      {children}
    </WarehouseScreen>
  );
}
