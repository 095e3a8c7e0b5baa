/*
 * Offers a single-choice list of cities: it adds the Persian texts and a default test ID to
 * `SingleChoicePicker`.
 */
import { type SingleChoiceProps, SingleChoicePicker } from './SingleChoicePicker';

export function CityPicker<Value extends string | number>({
  testID = 'picker-city',
  ...choice
}: SingleChoiceProps<Value>) {
  return (
    <SingleChoicePicker
      {...choice}
      searchPlaceholder="جستجوی شهر"
      listTitle="شهرها"
      emptyText="شهری برای انتخاب نیست."
      testID={testID}
    />
  );
}
