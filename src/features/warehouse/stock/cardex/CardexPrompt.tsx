import type { Read } from '@/core/server/read';
import type { WarehouseRecord } from '@/core/server/warehouses';
import { Answer } from '@/patterns';

import { WarehousePrompt } from '../widgets/WarehousePrompt';

interface CardexPromptProps {
  /** The fiscal years and the warehouses. */
  choices: Read<{ warehouses: WarehouseRecord[] }>;
  missing: string[];
}

/** Shown instead of the cardex until the user has chosen everything that it needs. */
export function CardexPrompt({ choices, missing }: CardexPromptProps) {
  return (
    <Answer
      read={choices}
      heights={[104]}
      failureText="فهرست سال مالی یا انبار دریافت نشد."
      canRetryForbidden
      hasOwnWords
      errorTestID="cardex-choices-error"
    >
      {({ warehouses }) => (
        <WarehousePrompt
          warehouses={warehouses}
          title={`برای دیدن کاردکس ${missing.join('، ')} را انتخاب کنید.`}
          description="انبار و کالا را از بالای صفحه انتخاب کنید."
          testID="cardex-prompt"
        />
      )}
    </Answer>
  );
}
