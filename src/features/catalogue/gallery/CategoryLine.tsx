import { Marquee } from '@/design';

/** The item's categories. A long line doesn't move until the user taps it. */
export function CategoryLine({ text, testID }: { text: string; testID: string }) {
  return (
    <Marquee
      plain
      muted
      autoPlay={false}
      textVariant="caption"
      items={[{ id: 'categories', label: text }]}
      testID={testID}
    />
  );
}
