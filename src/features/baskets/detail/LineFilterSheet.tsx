import { useState } from 'react';

import { AppButton, BottomSheet, ChipGroup, FormSection, TextField } from '@/design';

import { EMPTY_LINE_QUERY, type LineQuery, type LineSortField } from '../rules';

const SORT_FIELDS: { value: LineSortField; label: string }[] = [
  { value: 'itemDesc', label: 'شرح' },
  { value: 'partNumber', label: 'کد فنی' },
  { value: 'producer', label: 'برند' },
  { value: 'price', label: 'قیمت' },
  { value: 'netAmount', label: 'ارزش خالص' },
];
const SORT_DIRECTIONS: { value: LineQuery['sortDir']; label: string }[] = [
  { value: 'asc', label: 'صعودی' },
  { value: 'desc', label: 'نزولی' },
];

interface LineFilterSheetProps {
  /** The query in force. */
  value: LineQuery;
  onApply: (query: LineQuery) => void;
  onClose: () => void;
}

export function LineFilterSheet({ value, onApply, onClose }: LineFilterSheetProps) {
  const [draft, setDraft] = useState(value);
  const edit = (change: Partial<LineQuery>) => setDraft({ ...draft, ...change });
  return (
    <BottomSheet
      visible
      title="فیلتر و مرتب‌سازی اقلام"
      onClose={onClose}
      testID="sheet-basket-line-filter"
      footer={
        <>
          <AppButton
            title="پاک کردن"
            variant="secondary"
            onPress={() => setDraft(EMPTY_LINE_QUERY)}
            testID="btn-line-filter-clear"
          />
          <AppButton title="اعمال" onPress={() => onApply(draft)} testID="btn-line-filter-apply" />
        </>
      }
    >
      <TextField
        label="کد فنی شامل"
        ltr
        value={draft.partNumber}
        onChangeText={partNumber => edit({ partNumber })}
        testID="input-line-filter-code"
      />
      <TextField
        label="شرح شامل"
        value={draft.itemDesc}
        onChangeText={itemDesc => edit({ itemDesc })}
        testID="input-line-filter-desc"
      />
      <TextField
        label="برند شامل"
        value={draft.producer}
        onChangeText={producer => edit({ producer })}
        testID="input-line-filter-brand"
      />
      <FormSection title="مرتب‌سازی بر اساس">
        <ChipGroup
          options={SORT_FIELDS}
          value={draft.sortField}
          onChange={sortField => edit({ sortField })}
          accessibilityLabel="ستون مرتب‌سازی"
          testID="line-sort-field"
        />
        {draft.sortField && (
          <ChipGroup
            options={SORT_DIRECTIONS}
            value={draft.sortDir}
            onChange={sortDir => edit({ sortDir })}
            accessibilityLabel="جهت مرتب‌سازی"
            testID="line-sort-dir"
          />
        )}
      </FormSection>
    </BottomSheet>
  );
}
