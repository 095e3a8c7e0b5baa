/*
 * Asks the user for the filters without which no report can be loaded. It first waits for the
 * years and warehouses, showing a failure of either in their place, and then names what is still
 * missing.
 */
import type { Read } from '@/core/server/read';
import type { WarehouseRecord } from '@/core/server/warehouses';
import { Answer } from '@/patterns';

import { WarehousePrompt } from '../widgets/WarehousePrompt';
import { type InventoryFilters, missingInventoryFilters } from './rules';

interface InventoryPromptProps {
  /** The fiscal years and the warehouses. */
  choices: Read<{ warehouses: WarehouseRecord[] }>;
  /**
   * The filters with the default year already filled in, so a year is asked for just when there is
   * none.
   */
  filters: InventoryFilters;
}

/** Shown instead of the report until the user has chosen everything that it needs. */
export function InventoryPrompt({ choices, filters }: InventoryPromptProps) {
  // The missing names are joined with ' و ' into one sentence. The description mentions the row of
  // warehouses as long as none is chosen.
  return (
    <Answer
      read={choices}
      heights={[96]}
      failureText="دریافت فهرست سال مالی یا انبار با خطا مواجه شد."
      canRetryForbidden
      hasOwnWords
      errorTestID="inventory-choices-error"
    >
      {({ warehouses }) => (
        <WarehousePrompt
          warehouses={warehouses}
          icon="warehouse"
          title={`برای دیدن موجودی ${missingInventoryFilters(filters).join(' و ')} را انتخاب کنید.`}
          description={
            filters.warehouseId
              ? 'از دکمهٔ «فیلتر» انتخاب کنید؛ گزارش با هر تغییر فیلتر به‌روز می‌شود.'
              : 'انبار را از ردیف بالای صفحه و بقیه را از دکمهٔ «فیلتر» انتخاب کنید؛ گزارش با هر تغییر به‌روز می‌شود.'
          }
          testID="inventory-prompt"
        />
      )}
    </Answer>
  );
}
