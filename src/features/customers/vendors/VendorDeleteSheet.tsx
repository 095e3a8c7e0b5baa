/*
 * Connects the shared delete sheet to the deletion of one supplier, and closes the sheet through
 * onDone when the deletion is done.
 */
import { PartnerDeleteSheet } from '../parts/PartnerDeleteSheet';
import { useDeleteVendor } from './changes';
import type { OwnerSource } from './rules';

interface VendorDeleteSheetProps {
  visible: boolean;
  row: OwnerSource;
  onClose: () => void;
}

export function VendorDeleteSheet({ row, ...sheet }: VendorDeleteSheetProps) {
  const deletion = useDeleteVendor(row.ownerSourceId, { onDone: sheet.onClose });
  return <PartnerDeleteSheet {...sheet} subject="vendor" name={row.ownerSourceName} deletion={deletion} />;
}
