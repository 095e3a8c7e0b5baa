/*
 * Exercises the pickers with generated data, from empty lists up to 5000 options, and in their
 * loading, failed, disabled and error states. The module builds the data once, outside the
 * component, so the arrays keep their identity when a choice renders the page again. Each choice
 * is held in the page's state and handed back to its picker.
 */
import { useState } from 'react';

import { Card } from '@/design/components/frame/Card';
import { Screen } from '@/design/components/frame/Screen';
import { BrandPicker } from '@/design/components/picker/BrandPicker';
import { CityPicker } from '@/design/components/picker/CityPicker';
import { SearchableChoiceList } from '@/design/components/picker/SearchableChoiceList';
import { SelectField } from '@/design/components/picker/SelectField';
import { TreeSelect } from '@/design/components/picker/TreeSelect';

/**
 * The first name in each row is the province and the rest are its cities; the code below relies on
 * that order.
 */
const PROVINCES = [
  ['تهران', 'ری', 'ورامین', 'دماوند', 'شهریار'],
  ['کرمان', 'رفسنجان', 'بم', 'جیرفت', 'سیرجان'],
  ['یزد', 'میبد', 'اردکان', 'بافق'],
  ['فارس', 'شیراز', 'مرودشت', 'کازرون', 'لار'],
  ['خراسان رضوی', 'مشهد', 'نیشابور', 'سبزوار', 'تربت حیدریه'],
];

/**
 * Provinces get ids from their position, such as p1 for the second row, while a city's id is its
 * own name. A city name must therefore not occur twice in the table.
 */
const provinceTree = PROVINCES.map(([province, ...cities], index) => ({
  id: `p${index}`,
  title: province,
  children: cities.map(city => ({ id: city, title: city })),
}));

/**
 * Makes 250 roots of three levels each. Root ids are numbers and the lower ones are strings: index
 * 7 gives 7, "7/1" and "7/1/1", with 8 in the root's title. This is why the selection holds both
 * types.
 */
const categoryTree = Array.from({ length: 250 }, (_, index) => ({
  id: index,
  title: `دستهٔ کالای شمارهٔ ${index + 1} با نامی که در یک خط جا نمی‌شود`,
  children: [{ id: `${index}/1`, title: 'زیردسته', children: [{ id: `${index}/1/1`, title: 'زیرزیردسته' }] }],
}));

/**
 * Stretches the 24 names of the table, provinces included, to 620 options. The value is the index
 * and stays unique.
 */
const cities = Array.from({ length: 620 }, (_, index) => {
  const names = PROVINCES.flat();
  // Counts completed passes through the names. Index 0 is pass 0 and gives the bare name تهران;
  // index 24 is pass 1 and gives the same name followed by 2, so labels stay distinct.
  const round = Math.floor(index / names.length);
  return { value: index, label: round ? `${names[index % names.length]} ${round + 1}` : names[index] };
});

/**
 * Values start at 1, while names and brands repeat every four and three items. Index 4 gives value
 * 5, the first name again with 5 after it, code 10004 and the second brand.
 */
const goods = Array.from({ length: 5000 }, (_, index) => ({
  value: index + 1,
  label: `${['پستهٔ خندان', 'زعفران سرگل', 'خرمای مضافتی', 'برنج هاشمی'][index % 4]} ${index + 1}`,
  detail: `کد ${10000 + index} · ${['تواضع', 'گلستان', 'برتر'][index % 3]} · انبار مرکزی`,
}));

/**
 * Typed like goods so that fields without options still accept the number setters.
 */
const none: typeof goods = [];

/**
 * Has the values 1 to 4, so the initial warehouse 2 is a real option.
 */
const warehouses = goods.slice(0, 4);

export default function PickerPage() {
  // Also the target of the account, cash and reason fields, whose own values are fixed. The
  // account field has value 7 but no options, so its text comes from valueLabel.
  const [good, setGood] = useState<number | null>(null);
  const [warehouse, setWarehouse] = useState<number | null>(2);
  const [city, setCity] = useState<number | null>(null);
  // The second brand is missing from the options on purpose of display: both pickers share this
  // selection, and one of them has no options at all.
  const [brands, setBrands] = useState(['گلستان', 'برندی که دیگر در گزارش نیست و نام بلندی هم دارد']);
  // Holds positions in the stepped list, whose depths run 0, 1, 2, 1, 0 in display order.
  const [groups, setGroups] = useState<number[]>([]);
  // Holds node ids even in single mode; this one is a city under p1.
  const [places, setPlaces] = useState(['بم']);
  const [categories, setCategories] = useState<(string | number)[]>([]);

  return (
    <Screen>
      <Card title="انتخاب از فهرست">
        <SelectField
          label="کالا"
          value={good}
          options={goods}
          onChange={setGood}
          required
          clearable
          hint="از میان ۵۰۰۰ کالا"
          testID="select-good"
        />
        <SelectField
          label="انبار"
          value={warehouse}
          options={warehouses}
          onChange={setWarehouse}
          clearable
          error="این انبار بسته است."
          testID="select-warehouse"
        />
        <SelectField
          label="حساب بانکی"
          value={7}
          valueLabel="بانک ملت | شعبهٔ میدان ولیعصر | شبا: IR060120000000001234567890"
          options={none}
          onChange={setGood}
          loading
          clearable
          testID="select-account"
        />
        <SelectField
          label="صندوق"
          value={null}
          options={none}
          onChange={setGood}
          failed
          onRetry={() => setGood(null)}
          testID="select-cash"
        />
        <SelectField
          label="علت"
          value={null}
          options={none}
          onChange={setGood}
          disabled
          testID="select-reason"
        />
      </Card>
      <Card title="شهر">
        <CityPicker options={cities} value={city} onChange={setCity} />
      </Card>
      <Card title="برند">
        <BrandPicker options={['گلستان', 'تواضع', 'برتر']} selected={brands} onChange={setBrands} />
        <BrandPicker options={[]} selected={brands} onChange={setBrands} testID="picker-brand-none" />
      </Card>
      <Card title="فهرست پلکانی">
        <SearchableChoiceList
          mode="multi"
          options={[0, 1, 2, 1, 0].map((depth, value) => ({ value, depth, label: `گروه ${value + 1}` }))}
          selected={groups}
          onChange={setGroups}
          searchPlaceholder="جستجوی گروه"
          listTitle="گروه‌ها"
          emptyText="گروهی نیست."
          testID="choice-groups"
        />
      </Card>
      <Card title="درخت استان و شهر">
        <TreeSelect
          nodes={provinceTree}
          mode="single"
          selected={places}
          onChange={setPlaces}
          emptyText="استانی نیست."
          testID="tree-places"
        />
      </Card>
      <Card title="درخت دسته‌ها">
        <TreeSelect
          nodes={categoryTree}
          mode="multi"
          selected={categories}
          onChange={setCategories}
          searchPlaceholder="جستجوی دسته"
          emptyText="دسته‌ای نیست."
          testID="tree-categories"
        />
      </Card>
    </Screen>
  );
}
