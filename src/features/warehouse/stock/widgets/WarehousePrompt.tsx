import type { ComponentProps } from 'react';

import type { WarehouseRecord } from '@/core/server/warehouses';
import { EmptyState } from '@/design';

interface WarehousePromptProps extends ComponentProps<typeof EmptyState> {
  warehouses: readonly WarehouseRecord[];
}

/** Asks the user to choose from the `WarehouseChips`, or says that there are no warehouses. */
export function WarehousePrompt({ warehouses, ...prompt }: WarehousePromptProps) {
  if (warehouses.length > 0) return <EmptyState {...prompt} />;
  return <EmptyState icon="warehouse" title="انباری برای نمایش وجود ندارد." testID={prompt.testID} />;
}
