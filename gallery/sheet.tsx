/*
 * Opens four bottom sheets that differ in content, footer and the way they close. A single state
 * names the open sheet: the buttons set it, each sheet compares it with its own name, and close
 * clears it. The busy sheet is the exception, since it ignores its onClose and can be left only
 * through its footer button.
 */
import { useState } from 'react';
import { TextInput, View } from 'react-native';

import { AppButton } from '@/design/components/buttons/AppButton';
import { Screen } from '@/design/components/frame/Screen';
import { BottomSheet } from '@/design/components/sheet/BottomSheet';
import { CheckRow } from '@/design/components/sheet/CheckRow';
import { FormSection } from '@/design/components/sheet/FormSection';
import { AppText } from '@/design/theme/AppText';

/**
 * The names link a button to its sheet; both sides are checked against this union.
 */
type Sheet = 'filter' | 'long' | 'plain' | 'busy';

/**
 * Each entry becomes one button, and its sheet name serves as key, as testID suffix and as the
 * value stored on a press.
 */
const OPENERS: { sheet: Sheet; title: string }[] = [
  { sheet: 'filter', title: 'فیلتر، با دو دکمه' },
  { sheet: 'long', title: 'محتوای بلند با عنوان بلند' },
  { sheet: 'plain', title: 'بدون دکمه' },
  { sheet: 'busy', title: 'تا پایان کار بسته نمی‌شود' },
];

/**
 * Tests a title too long for one line, together with thirty rows of content.
 */
const LONG_TITLE = 'انتخاب انبار مبدأ و انبار مقصد برای انتقال کالا‌های فاکتور فروش حضوری';

export default function SheetPage() {
  // One value instead of four flags means that two sheets can never be visible at once. Null means
  // all are closed.
  const [open, setOpen] = useState<Sheet | null>(null);
  // Shown by the first check row only. The second row always appears unchecked, but pressing it
  // flips this value and so changes the first row.
  const [checked, setChecked] = useState(true);
  // Needs no sheet name, because at most one is open. Several rows and footer buttons use it as
  // their only action.
  const close = () => setOpen(null);

  // The filter footer is a fragment whose flex values 1 and 2 give the main button twice the share
  // of the width. The long sheet passes an array instead, so its buttons need keys. There, only
  // index 2 is checked, which is the row labelled 3, and changing any row closes the sheet.
  return (
    <Screen>
      {OPENERS.map(({ sheet, title }) => (
        <AppButton key={sheet} title={title} onPress={() => setOpen(sheet)} testID={`btn-${sheet}`} />
      ))}

      <BottomSheet
        visible={open === 'filter'}
        title="فیلتر سفارش‌ها"
        onClose={close}
        testID="sheet-filter"
        footer={
          <>
            <View style={{ flex: 1 }}>
              <AppButton variant="secondary" title="پاک کردن" onPress={close} />
            </View>
            <View style={{ flex: 2 }}>
              <AppButton title="نمایش" onPress={close} />
            </View>
          </>
        }
      >
        <FormSection title="سال مالی">
          <CheckRow label="۱۴۰۵" checked={checked} onChange={setChecked} testID="check-1405" />
          <CheckRow label="۱۴۰۴" checked={false} onChange={() => setChecked(!checked)} />
          <CheckRow
            label="سال‌هایی که سند‌های حسابداری آن‌ها هنوز بسته نشده است و ممکن است تغییر کنند"
            checked
            onChange={close}
          />
        </FormSection>
        <FormSection title="توضیح">
          <TextInput placeholder="یک متن" style={{ borderWidth: 1, padding: 8 }} />
        </FormSection>
      </BottomSheet>

      <BottomSheet
        visible={open === 'long'}
        title={LONG_TITLE}
        onClose={close}
        testID="sheet-long"
        footer={[
          <AppButton key="no" variant="secondary" title="انصراف از انتقال" onPress={close} />,
          <AppButton key="yes" variant="danger" title="حذف همه" onPress={close} />,
        ]}
      >
        {Array.from({ length: 30 }, (_, index) => (
          <CheckRow key={index} label={`انبار شمارهٔ ${index + 1}`} checked={index === 2} onChange={close} />
        ))}
      </BottomSheet>

      <BottomSheet visible={open === 'plain'} title="راهنما" onClose={close} testID="sheet-plain">
        <AppText>این برگه دکمه‌ای در پایین ندارد.</AppText>
      </BottomSheet>

      <BottomSheet
        visible={open === 'busy'}
        title="در حال ارسال"
        onClose={() => undefined}
        testID="sheet-busy"
        footer={<AppButton title="پایان کار" onPress={close} testID="btn-done" />}
      >
        <AppText>لمس بیرون برگه و دکمهٔ بستن اثری ندارد.</AppText>
      </BottomSheet>
    </Screen>
  );
}
