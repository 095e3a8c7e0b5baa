/*
 * Shows the kit's controls for choosing among options: chips, segments, switches, filter buttons
 * and a sort menu. The page holds each chosen value and passes it down with its setter. Some
 * controls share one value on purpose to show, so using one of them moves the other.
 */
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { useState } from 'react';
import { View } from 'react-native';

import { ChipGroup } from '@/design/components/choice/ChipGroup';
import { FilterButton } from '@/design/components/choice/FilterButton';
import { SegmentedControl } from '@/design/components/choice/SegmentedControl';
import { SortDropdown } from '@/design/components/choice/SortDropdown';
import { ToggleSwitch } from '@/design/components/choice/ToggleSwitch';
import { Card } from '@/design/components/frame/Card';
import { Screen } from '@/design/components/frame/Screen';
import { useTheme } from '@/design/theme/ThemeProvider';

/**
 * `as const` keeps the values as literals, from which the type of the `status` state is made. The
 * options differ in what they carry: a count of 3, 12 or 0, an icon, or just a label.
 */
const statuses = [
  { value: 'all', label: 'همه' },
  { value: 'open', label: 'باز', icon: 'lock-open-outline', count: 3 },
  { value: 'sent', label: 'فرستاده‌شده', icon: 'truck-outline', count: 12 },
  { value: 'closed', label: 'بسته', count: 0 },
  { value: 'returned', label: 'برگشتی از فروش' },
] as const;

/**
 * Builds the options from their names. The label is looked up by name, and `?? value` falls back
 * to the name itself if one is added without a label.
 */
const views = ['list', 'grid', 'chart'].map(value => ({
  value,
  label: { list: 'فهرست', grid: 'کاشی‌ها', chart: 'نمودار' }[value] ?? value,
  // Gives `view-list`, `view-grid` and `chart-line`. The chart has its own branch because its icon
  // name doesn't follow the `view-` pattern; the cast tells the compiler that just the other two
  // names reach the template.
  icon: (color: string) => (
    <MaterialCommunityIcons
      name={value === 'chart' ? 'chart-line' : `view-${value as 'list' | 'grid'}`}
      size={18}
      color={color}
    />
  ),
}));

const methods = [
  { value: 'password', label: 'ورود با گذرواژهٔ حساب کاربری' },
  { value: 'code', label: 'کد یک‌بارمصرف' },
];

/**
 * The last label is far longer than the others, to try the menu's width.
 */
const orders = [
  { value: 'new', label: 'تازه‌ترین' },
  { value: 'old', label: 'قدیمی‌ترین' },
  { value: 'debt', label: 'بیشترین ماندهٔ بدهکار در همهٔ سال‌های مالی تا امروز' },
];

export default function ChoicePage() {
  const { color, space } = useTheme();
  // Shared by the plain and the tinted chips, so both show the same choice. `null` means that no
  // chip is chosen.
  const [status, setStatus] = useState<(typeof statuses)[number]['value'] | null>('open');
  // Starts with nothing chosen, and has numbers as values where the other chips have strings.
  const [year, setYear] = useState<number | null>(null);
  const [view, setView] = useState('list');
  const [method, setMethod] = useState('password');
  // One value behind two opposite switches. The second shows `!on` and negates what it reports:
  // turning it on passes `true`, which sets `on` to `false` and turns the first one off.
  const [on, setOn] = useState(true);
  // Both filter buttons set this back to `new`, so after another order was picked, a press can be
  // seen in the sort menu.
  const [order, setOrder] = useState('new');
  // Without `as const`, `flexDirection` would widen to `string`, which the style type doesn't
  // accept.
  const row = { flexDirection: 'row', alignItems: 'center', gap: space[2] } as const;

  return (
    <Screen>
      <Card title="تراشه‌ها">
        <ChipGroup options={statuses} value={status} onChange={setStatus} testID="chips-status" />
        <ChipGroup
          options={statuses}
          value={status}
          onChange={setStatus}
          selectedTint={{ border: color.primary300, background: color.primary100, text: color.primary700 }}
          testID="chips-tinted"
        />
        <ChipGroup
          options={[1402, 1403, 1404].map(value => ({ value, label: `سال ${value}` }))}
          value={year}
          onChange={setYear}
          testID="chips-year"
        />
      </Card>
      <Card title="بخش‌ها">
        <SegmentedControl options={views} value={view} onChange={setView} testID="segments-view" />
        <SegmentedControl
          options={methods}
          value={method}
          onChange={setMethod}
          tint
          testID="segments-method"
        />
      </Card>
      <Card title="کلید">
        <View style={row}>
          <ToggleSwitch value={on} onValueChange={setOn} accessibilityLabel="اعلان‌ها" testID="switch-on" />
          <ToggleSwitch
            value={!on}
            onValueChange={next => setOn(!next)}
            accessibilityLabel="بی‌صدا"
            testID="switch-off"
          />
        </View>
      </Card>
      <Card title="صافی و ترتیب">
        <View style={row}>
          <FilterButton onPress={() => setOrder('new')} testID="btn-plain-filter" />
        </View>
        <View style={row}>
          <FilterButton count={2} onPress={() => setOrder('new')} testID="btn-active-filter" />
          <SortDropdown options={orders} value={order} onChange={setOrder} testID="sort" />
        </View>
      </Card>
    </Screen>
  );
}
