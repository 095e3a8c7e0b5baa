/*
 * Lets several suppliers be chosen by name: `NamePicker` does the work, with Persian texts and a
 * default test ID.
 */
import { type NameChoiceProps, NamePicker } from './NamePicker';

export function SupplierPicker({ testID = 'picker-supplier', ...choice }: NameChoiceProps) {
  return (
    <NamePicker
      {...choice}
      searchPlaceholder="جستجوی تامین‌کننده"
      listTitle="تامین‌کنندگان"
      emptyText="تامین‌کننده‌ای در این گزارش نیست."
      testID={testID}
    />
  );
}
