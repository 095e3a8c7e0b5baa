/*
 * Edits a buyer or creates a new one, depending on whether `row` is given. The fields write into
 * `edits`, which is laid over the starting values on each render to give `form`. Saving checks
 * that whole form first and then runs the mutation, which closes the sheet through `onDone`. The
 * province choice decides which cities are offered.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { useCities, useProvinces, useShopGrades } from '@/core/server/places';
import { textOf } from '@/core/server/records';
import { AppText, CheckRow, ChipGroup, TextField, useTheme } from '@/design';
import { FormSheet } from '@/patterns';

import { ChoiceField } from '../parts/ChoiceField';
import { BuyerTextFields } from './BuyerTextFields';
import { useSaveBuyer } from './changes';
import {
  type Buyer,
  BUYER_TAB_TYPE,
  type BuyerForm,
  buyerFormOf,
  buyerFormProblem,
  type BuyerTab,
  emptyBuyerForm,
} from './rules';

const ADD_TITLES: Record<BuyerTab, string> = { private: 'مشتری حقیقی تازه', legal: 'مشتری حقوقی تازه' };
/**
 * One hour, used for the three lists of choices.
 */
const LISTS_FRESH_MS = 3_600_000;

interface BuyerFormSheetProps {
  visible: boolean;
  tab: BuyerTab;
  /** Undefined for a new customer. */
  row?: Buyer;
  onClose: () => void;
}

export function BuyerFormSheet({ visible, tab, row, onClose }: BuyerFormSheetProps) {
  const { space } = useTheme();
  // Holds only the fields the user has touched, so that an update can send just those.
  const [edits, setEdits] = useState<Partial<BuyerForm>>({});
  // Set on each save attempt, so an old message stays until the next one.
  const [problem, setProblem] = useState<string | null>(null);
  // Later spreads win, so an edit covers the row's value. Untouched fields keep following `row` if
  // it is refreshed while the sheet is open.
  const form = { ...(row ? buyerFormOf(row) : emptyBuyerForm()), ...edits };
  const provinces = useProvinces(LISTS_FRESH_MS);
  // Follows the merged form, so a newly chosen province loads its own cities.
  const cities = useCities(form.provinceId, LISTS_FRESH_MS);
  // Only the data is used: while the grades are loading, failed or empty, that part of the form is
  // left out.
  const grades = useShopGrades(LISTS_FRESH_MS).data;
  const saving = useSaveBuyer(tab, row, { onDone: onClose });

  // Builds on the last state instead of the rendered one, so two changes in quick succession are
  // both kept.
  const edit = (change: Partial<BuyerForm>) => setEdits(last => ({ ...last, ...change }));

  // The whole form is checked even for an edit, because the rules need fields the user did not
  // touch. What is sent differs: if only the address changed, an existing buyer gets `{ address
  // }`, while a new one gets the full form.
  function save() {
    const found = buyerFormProblem(form, BUYER_TAB_TYPE[tab]);
    setProblem(found);
    if (!found) void saving.run(row ? edits : form);
  }

  // Choosing a province also empties the city, which could otherwise belong to the previous
  // province. Names are stored next to the ids for province, city and grade, so both must change
  // in the same edit.
  return (
    <FormSheet
      visible={visible}
      title={row ? 'ویرایش مشتری' : ADD_TITLES[tab]}
      saveLabel="ذخیره"
      change={saving}
      problem={problem}
      // An edit may go on without the sheet: the details show the new values when they have arrived.
      isLocked={!row && saving.isSending}
      onSave={save}
      onClose={onClose}
      testID="sheet-buyer-form"
      saveTestID="btn-buyer-save"
      failureTestID="buyer-form-error"
    >
      <BuyerTextFields tab={tab} form={form} onChange={edit} />
      <ChoiceField
        testID="buyer-province"
        label="استان"
        searchPlaceholder="جستجوی استان"
        listTitle="استان‌ها"
        emptyText="استانی پیدا نشد."
        read={provinces}
        value={form.provinceId}
        onChange={(provinceId, province) => edit({ provinceId, province, cityId: '', city: '' })}
      />
      <ChoiceField
        testID="buyer-city"
        label="شهر"
        searchPlaceholder="جستجوی شهر"
        listTitle="شهرها"
        emptyText="شهری پیدا نشد."
        waitingText={form.provinceId ? undefined : 'ابتدا استان را انتخاب کنید.'}
        read={cities}
        value={form.cityId}
        onChange={(cityId, city) => edit({ cityId, city })}
      />
      <TextField
        testID="input-buyer-address"
        label="آدرس"
        multiline
        value={form.address}
        onChangeText={address => edit({ address })}
      />
      {!!grades?.length && (
        <View style={{ gap: space[1] }}>
          <AppText variant="label">گروه مشتری</AppText>
          <ChipGroup
            testID="buyer-grade"
            accessibilityLabel="گروه مشتری"
            options={grades}
            value={form.shopGradeId}
            onChange={shopGradeId =>
              edit({
                shopGradeId,
                shopGrade: textOf(grades.find(({ value }) => value === shopGradeId)?.grade),
              })
            }
          />
        </View>
      )}
      <CheckRow
        testID="check-buyer-active"
        label="فعال"
        checked={form.isActive}
        onChange={isActive => edit({ isActive })}
      />
    </FormSheet>
  );
}
