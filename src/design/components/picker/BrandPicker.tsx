/*
 * Fills a name picker with the texts for brands. They come after `choice`, so a caller can't
 * replace them.
 */
import { type NameChoiceProps, NamePicker } from './NamePicker';

export function BrandPicker({ testID = 'picker-brand', ...choice }: NameChoiceProps) {
  return (
    <NamePicker
      {...choice}
      searchPlaceholder="جستجوی برند"
      listTitle="برندها"
      emptyText="برندی در این گزارش نیست."
      testID={testID}
    />
  );
}
