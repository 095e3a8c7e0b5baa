import { AppText } from '@/design';

import { textOf } from '../display';

/** A muted remark; without a text there is none. */
export function Note({ text, testID }: { text: string | null | undefined; testID?: string }) {
  if (!text) return null;
  return (
    <AppText testID={testID} variant="caption" tone="muted">
      {textOf(text)}
    </AppText>
  );
}
