import { Marquee } from '@/design';

/** The item's place in the category tree: still, until a tap sets a long one moving. */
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
