import { useState } from 'react';
import { View } from 'react-native';

import { useCities, useProvinces, useShopGrades } from '@/core/server/places';
import { AppText, CheckRow, ChipGroup, TextField, useTheme } from '@/design';
import { FormSheet } from '@/patterns';

import { buildAddBuyerBody, buildUpdateBuyerBody, chosenNamesOf } from './bodies';
import { BuyerTextFields } from './BuyerTextFields';
import { useAddBuyer, useUpdateBuyer } from './changes';
import {
  type Buyer,
  BUYER_TAB_TYPE,
  type BuyerForm,
  buyerFormOf,
  buyerFormProblem,
  type BuyerTab,
  emptyBuyerForm,
} from './rules';
import { ChoiceField } from '../parts/ChoiceField';

const ADD_TITLES: Record<BuyerTab, string> = { private: 'مشتری حقیقی تازه', legal: 'مشتری حقوقی تازه' };
const LISTS_FRESH_MS = 3_600_000;

interface BuyerFormSheetProps {
  visible: boolean;
  tab: BuyerTab;
  /** Absent: a new customer. */
  row?: Buyer;
  onClose: () => void;
}

export function BuyerFormSheet({ visible, tab, row, onClose }: BuyerFormSheetProps) {
  const { space } = useTheme();
  const [form, setForm] = useState(() => (row ? buyerFormOf(row) : emptyBuyerForm()));
  const [problem, setProblem] = useState<string | null>(null);
  const provinces = useProvinces(LISTS_FRESH_MS);
  const cities = useCities(form.provinceId, LISTS_FRESH_MS);
  const grades = useShopGrades(LISTS_FRESH_MS).data;
  const add = useAddBuyer(tab, { onDone: onClose });
  const update = useUpdateBuyer(row, { onDone: onClose });

  const { isBusy, message } = row ? update : add;
  const edit = (change: Partial<BuyerForm>) => setForm(last => ({ ...last, ...change }));

  function save() {
    const found = buyerFormProblem(form, BUYER_TAB_TYPE[tab]);
    setProblem(found);
    if (found) return;
    const names = chosenNamesOf(form, { provinces: provinces.data, cities: cities.data, grades }, row);
    if (row) void update.run(buildUpdateBuyerBody(form, row, names));
    else void add.run(buildAddBuyerBody(form, BUYER_TAB_TYPE[tab], names));
  }

  return (
    <FormSheet
      visible={visible}
      title={row ? 'ویرایش مشتری' : ADD_TITLES[tab]}
      saveLabel="ذخیره"
      busy={isBusy}
      message={problem ?? message}
      onSave={save}
      onClose={onClose}
      testID="sheet-buyer-form"
      saveTestID="btn-buyer-save"
      messageTestID="buyer-form-error"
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
        onChange={provinceId => edit({ provinceId, cityId: '' })}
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
        onChange={cityId => edit({ cityId })}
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
            onChange={shopGradeId => edit({ shopGradeId })}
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
