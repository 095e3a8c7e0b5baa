import { SelectField } from '@/design';
import { FilterSheet, useFilterDraft } from '@/patterns';

interface ChoiceFilter<Key> {
  key: Key;
  label: string;
  choices: readonly string[];
}

interface ChoiceFilterSheetProps<Key extends string> {
  visible: boolean;
  fields: readonly ChoiceFilter<Key>[];
  value: Record<Key, string | null>;
  /** What «پاک کردن» puts into the draft; it applies nothing. */
  none: Record<Key, string | null>;
  onApply: (filters: Record<Key, string | null>) => void;
  onClose: () => void;
  testID: string;
  /** What the test ids of the fields, and of the two buttons, begin with. */
  fieldTestID: string;
  buttonTestID: string;
}

/** Filters that each take one of the texts that the loaded rows carry. */
export function ChoiceFilterSheet<Key extends string>(props: ChoiceFilterSheetProps<Key>) {
  const { fields, value, none, fieldTestID, buttonTestID, ...sheet } = props;
  const draft = useFilterDraft(sheet.visible, value);

  return (
    <FilterSheet
      {...sheet}
      title="فیلترها"
      draft={draft}
      applyLabel="اعمال فیلتر"
      onClear={() => draft.edit(none)}
      applyTestID={`${buttonTestID}-apply`}
      clearTestID={`${buttonTestID}-clear`}
    >
      {fields.map(({ key, label, choices }) => (
        <SelectField
          key={key}
          label={label}
          placeholder="همه"
          clearable
          value={draft.filters[key]}
          valueLabel={draft.filters[key] ?? undefined}
          options={choices.map(choice => ({ value: choice, label: choice }))}
          onChange={choice => draft.edit({ ...draft.filters, [key]: choice })}
          testID={`${fieldTestID}-${key}`}
        />
      ))}
    </FilterSheet>
  );
}
