import { SelectField } from '@/design';
import { type FilterOpening, FilterSheet, useFilterDraft } from '@/patterns';

interface ChoiceFilter<Key> {
  key: Key;
  label: string;
  choices: readonly string[];
}

interface ChoiceFilterSheetProps<Key extends string> extends FilterOpening<Record<Key, string | null>> {
  fields: readonly ChoiceFilter<Key>[];
  /** The empty filters. «پاک کردن» puts them into the draft, but doesn't apply them. */
  none: Record<Key, string | null>;
  testID: string;
  /** The prefixes of the test ids of the fields and the buttons. */
  fieldTestID: string;
  buttonTestID: string;
}

/** Filters whose choices are texts from the loaded rows. */
export function ChoiceFilterSheet<Key extends string>(props: ChoiceFilterSheetProps<Key>) {
  const { fields, value, none, fieldTestID, buttonTestID, ...sheet } = props;
  const { filters, edit } = useFilterDraft(value);

  return (
    <FilterSheet
      {...sheet}
      title="فیلترها"
      applyLabel="اعمال فیلتر"
      onApply={() => sheet.onApply(filters)}
      onClear={() => edit(none)}
      applyTestID={`${buttonTestID}-apply`}
      clearTestID={`${buttonTestID}-clear`}
    >
      {fields.map(({ key, label, choices }) => (
        <SelectField
          key={key}
          label={label}
          placeholder="همه"
          clearable
          value={filters[key]}
          valueLabel={filters[key] ?? undefined}
          options={choices.map(choice => ({ value: choice, label: choice }))}
          onChange={choice => edit({ ...filters, [key]: choice })}
          testID={`${fieldTestID}-${key}`}
        />
      ))}
    </FilterSheet>
  );
}
