/*
 * Offers a single-choice list of provinces: the Persian texts and a default test ID go to
 * `SingleChoicePicker`, which does the rest.
 */
import { type SingleChoiceProps, SingleChoicePicker } from './SingleChoicePicker';

export function ProvincePicker<Value extends string | number>({
  testID = 'picker-province',
  ...choice
}: SingleChoiceProps<Value>) {
  return (
    <SingleChoicePicker
      {...choice}
      searchPlaceholder="جستجوی استان"
      listTitle="استان‌ها"
      emptyText="استانی برای انتخاب نیست."
      testID={testID}
    />
  );
}
