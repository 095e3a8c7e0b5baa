import { AppText } from '@/design';

import { textOf } from '../display';

/** A muted remark; hidden if there is no text. */
export function Note({ text, testID }: { text: string | null | undefined; testID?: string }) {
  if (!text) return null;
  return (
    <AppText testID={testID} variant="caption" tone="muted">
      {textOf(text)}
    </AppText>
  );
}
