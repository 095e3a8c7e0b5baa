import type { Read } from '@/core/server/read';
import { EmptyState } from '@/design';
import { Answer } from '@/patterns';

interface CardexPromptProps {
  /** The fiscal years and the warehouses. */
  choices: Read<unknown>;
  missing: string[];
}

/** Stands in the card's place until it is known which one to read. */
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
      {() => (
        <EmptyState
          title={`برای دیدن کاردکس ${missing.join('، ')} را انتخاب کنید.`}
          description="انبار و کالا را از بالای صفحه انتخاب کنید."
          testID="cardex-prompt"
        />
      )}
    </Answer>
  );
}
