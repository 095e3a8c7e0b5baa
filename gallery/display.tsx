/*
 * Shows the components that present figures, texts and histories, each with full, sparse and
 * extreme data. Nearly everything is fixed data passed straight to the components. The one piece
 * of state opens and closes the picture viewer.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { amountViewOf } from '@/core/format/rial';
import { AppButton } from '@/design/components/buttons/AppButton';
import { Badge } from '@/design/components/display/Badge';
import { BarList } from '@/design/components/display/BarList';
import { ImageLightbox } from '@/design/components/display/ImageLightbox';
import { Marquee } from '@/design/components/display/Marquee';
import { RankedList } from '@/design/components/display/RankedList';
import { StatTiles } from '@/design/components/display/StatTiles';
import { StatusHistory } from '@/design/components/display/StatusHistory';
import type { StatusHistoryEntry } from '@/design/components/display/statusHistoryEntry';
import { SummaryTile } from '@/design/components/display/SummaryTile';
import { TwoLineTitle } from '@/design/components/display/TwoLineTitle';
import { Card } from '@/design/components/frame/Card';
import { Screen } from '@/design/components/frame/Screen';

/**
 * A picture much taller than wide, 2 by 5, to show how the viewer fits one that doesn't match a
 * usual window. Being inline, it needs no network.
 */
const PICTURE =
  'data:image/svg+xml,<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 2 5"><rect width="2" height="5" fill="teal"/></svg>';

/**
 * The entries leave out different parts on purpose. Entry 1 has both states and a full set of
 * details, entry 2 just the new state, entry 5 just the old one, and entry 7 nothing but a title.
 * Entry 3 has an empty string among its details. With seven entries and a `limit` of 5 on the
 * page, two exceed the limit. Numbers here are in Latin digits, unlike most texts on this page.
 */
const history: StatusHistoryEntry[] = [
  {
    id: '1',
    stage: 'سفارش',
    fromState: 'پیش‌نویس',
    toState: 'در انتظار تأیید مدیر فروش',
    date: '1404/07/12',
    time: '14:05',
    user: 'مریم راد',
    reference: 'سفارش 20458',
  },
  {
    id: '2',
    stage: 'حواله',
    toState: 'صادر شد',
    date: '1404/07/13',
    badge: { label: 'دیرکرد', tone: 'warning' },
  },
  { id: '3', stage: 'سند', title: 'ثبت سند 118', reason: 'اصلاح مبلغ', details: ['بدهکار: فروش', ''] },
  { id: '4', stage: 'چک', fromState: 'نزد صندوق', toState: 'در جریان وصول', date: '1404/07/15' },
  { id: '5', stage: 'برگشت', fromState: 'تحویل‌شده', date: '1404/07/16' },
  { id: '6', tone: 'success', title: 'قیمت از 125000 به 130000', user: 'سامانه' },
  { id: '7', title: 'یادداشت' },
];

/**
 * The tones need `as const` because the array is declared apart from the component that types it,
 * so they would widen to `string`. The third item has no tone. The page also passes a slice with
 * just the first item, to show a ticker that has a single message.
 */
const ticker = [
  { id: '1', label: 'فروش امروز ۱۲٪ بیشتر از دیروز', tone: 'success' as const },
  { id: '2', label: '۳ چک تا فردا سررسید می‌شود', tone: 'warning' as const },
  { id: '3', label: 'انبار مرکزی: ۵ کالا رو به پایان' },
];

export default function DisplayPage() {
  // The viewer stays in the tree and follows this flag: the button sets it and the viewer's
  // `onClose` clears it.
  const [showsPicture, setShowsPicture] = useState(false);
  // The debt tile passes an empty `value` and gives its amount through `money` instead, made by
  // `amountViewOf`; the other tiles pass ready text. In the bar list, 250 and -20 lie outside the
  // range of 0 to 100, and the last item has no percentage, so all three try the bar's limits.
  // Where a list shows a shortened amount, such as about 12.35 billion, `valueFull` carries the
  // exact 12,345,678,900. The ranked rows have a one-digit rank, a two-digit rank and none, to
  // check that the titles still line up.
  return (
    <Screen>
      <Card title="نوار">
        <Marquee items={ticker} testID="ticker" />
        <Marquee items={ticker.slice(0, 1)} />
        <TwoLineTitle text="دستمال کاغذی ۱۵۰ برگ" />
        <TwoLineTitle
          testID="title"
          text="دستمال کاغذی جعبه‌ای ۱۵۰ برگ دولایهٔ بدون عطر مناسب پوست حساس، بستهٔ ۱۰ عددی ویژهٔ فروشگاه‌های زنجیره‌ای و عمده‌فروشی‌های سراسر کشور با ارسال رایگان"
        />
        <AppButton title="تصویر" onPress={() => setShowsPicture(true)} testID="btn-picture" />
        <ImageLightbox
          visible={showsPicture}
          source={{ uri: PICTURE }}
          title="دستمال کاغذی"
          onClose={() => setShowsPicture(false)}
          testID="picture"
        />
      </Card>
      <View style={styles.row}>
        <SummaryTile
          testID="debt"
          label="ماندهٔ بدهی"
          icon="wallet"
          tone="danger"
          value=""
          money={amountViewOf(12_345_678_900)}
          note="۴ فاکتور باز"
        />
        <SummaryTile
          testID="cheques"
          label="چک‌های در جریان"
          icon="moneyCheckDollar"
          tone="info"
          value="۱۲"
          unit="چک"
          corner="end"
        />
      </View>
      <SummaryTile
        testID="wide"
        wide
        label="اعتبار"
        icon="shieldCheck"
        tone="success"
        value="۸۵٪"
        note="عالی"
      />
      <Card title="خانه‌ها">
        <StatTiles
          tiles={[
            { key: '1', label: 'میانگین روزانه', value: '۱٬۲۵۰', unit: 'عدد', tone: 'info' },
            { key: '2', label: 'برگشتی', value: '۳', note: 'در ۳۰ روز', tone: 'danger', gradient: false },
            { key: '3', label: 'موجودی', value: '۴۲۰', unit: 'کارتن' },
          ]}
        />
      </Card>
      <Card title="سهم فروش">
        <BarList
          items={[
            {
              key: '1',
              label: 'تهران و شهرستان‌های اطراف آن',
              valueText: '≈ ۱۲٫۳۵ میلیارد',
              valueFull: '۱۲٬۳۴۵٬۶۷۸٬۹۰۰ ریال',
              percent: 250,
              percentText: '۲۵۰٪',
            },
            { key: '2', label: 'اصفهان', valueText: '۱۲۰', percent: 45, percentText: '۴۵٪', tone: 'warning' },
            { key: '3', label: 'یزد', valueText: '۸', percent: -20, tone: 'danger' },
            { key: '4', label: 'کرمان', valueText: '۸' },
          ]}
        />
      </Card>
      <Card title="بهترین مشتریان">
        <RankedList
          rows={[
            {
              key: '1',
              lead: '۱',
              title: 'فروشگاه زنجیره‌ای آفتاب شرق',
              subtitle: 'تهران، خیابان ولیعصر',
              value: '≈ ۸۴۲٫۵۶',
              valueFull: '۸۴۲٬۵۶۱٬۰۰۰ ریال',
              valueNote: 'میلیون ریال',
              trailing: <Badge label="پرخطر" tone="danger" />,
            },
            { key: '2', lead: '۱۲', title: 'سوپر نور', value: '۵۶', valueNote: 'فاکتور' },
            { key: '3', title: 'بدون رتبه', value: '۳' },
          ]}
        />
      </Card>
      <Card title="تاریخچه">
        <StatusHistory entries={history} limit={5} testID="history" />
      </Card>
    </Screen>
  );
}

/**
 * Puts the first two summary tiles side by side; the third, marked `wide`, stands outside this
 * row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8 },
});
