import { useDeleteVendor } from './changes';
import type { OwnerSource } from './rules';
import { PartnerDeleteSheet } from '../parts/PartnerDeleteSheet';

interface VendorDeleteSheetProps {
  visible: boolean;
  row: OwnerSource;
  onClose: () => void;
}

export function VendorDeleteSheet({ row, ...sheet }: VendorDeleteSheetProps) {
  const deletion = useDeleteVendor(row.ownerSourceId, { onDone: sheet.onClose });
  return <PartnerDeleteSheet {...sheet} subject="vendor" name={row.ownerSourceName} deletion={deletion} />;
}
