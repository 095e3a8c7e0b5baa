/*
 * Shows the buttons and collapsible cards of the design kit in a scrolling list. Every button
 * variant gets the same set of cases, from a plain title to loading and disabled. The list also
 * serves to try the scroll-to-top button: its scroll events feed `useScrollToTop`, whose `visible`
 * controls the button, and a press scrolls the same list back through its ref.
 */
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { AppButton } from '@/design/components/buttons/AppButton';
import { CollapsibleCard } from '@/design/components/buttons/CollapsibleCard';
import { ScrollToTopButton } from '@/design/components/buttons/ScrollToTopButton';
import { useScrollToTop } from '@/design/components/buttons/useScrollToTop';
import { Badge } from '@/design/components/display/Badge';
import { Card } from '@/design/components/frame/Card';
import { AppText } from '@/design/theme/AppText';
import { useTheme } from '@/design/theme/ThemeProvider';

/**
 * `as const` keeps the literal types that the `variant` prop needs. The values also serve as card
 * titles and in test IDs such as `btn-primary`.
 */
const VARIANTS = ['primary', 'secondary', 'danger'] as const;
/**
 * Long enough to show how a title shares a narrow button with an icon.
 */
const LONG_TITLE = 'ثبت نهایی درخواست و ارسال آن برای تأیید مدیر فروش شعبهٔ مرکزی';

/**
 * Takes the colour as an argument, so the button that receives this function can colour the icon
 * to match its state.
 */
function cartIcon(color: string) {
  return <MaterialCommunityIcons name="cart-outline" size={18} color={color} />;
}

function ignore() {}

export default function ButtonsPage() {
  const theme = useTheme();
  // Empty until the list is mounted, hence the `?.` where the button calls `scrollTo`.
  const list = useRef<ScrollView>(null);
  const { visible, onScroll } = useScrollToTop();

  // The scroll-to-top button is a sibling of the list, not part of its content, so it doesn't
  // scroll away with it. A throttle of 16 ms passes on about one scroll event per frame at 60
  // frames a second. The collapsible cards differ in their start: closed with a summary, open, and
  // closed without any content.
  return (
    <View style={{ flex: 1, backgroundColor: theme.color.bgCanvas }}>
      <ScrollView
        ref={list}
        testID="buttons-list"
        onScroll={onScroll}
        scrollEventThrottle={16}
        contentContainerStyle={{ padding: theme.space[4], gap: theme.space[3] }}
      >
        {VARIANTS.map(variant => (
          <Card key={variant} title={variant}>
            <AppButton variant={variant} title="افزودن به سبد" onPress={ignore} testID={`btn-${variant}`} />
            <AppButton variant={variant} title="افزودن به سبد" onPress={ignore} icon={cartIcon} />
            <AppButton variant={variant} title="ادامه" onPress={ignore} icon={cartIcon} iconAfter />
            <AppButton variant={variant} title={LONG_TITLE} onPress={ignore} icon={cartIcon} />
            <View style={[styles.row, { gap: theme.space[2] }]}>
              <AppButton variant={variant} title="در حال ثبت" onPress={ignore} loading />
              <AppButton variant={variant} title="غیرفعال" onPress={ignore} disabled icon={cartIcon} />
            </View>
          </Card>
        ))}
        <CollapsibleCard
          title="چک‌های دریافتی"
          subtitle="۳ برگ در این ماه"
          summary={<Badge label="۱۲٬۵۰۰٬۰۰۰ ریال" tone="success" />}
          testID="card-cheques"
        >
          <AppText>چک شمارهٔ ۱۲۳۴۵۶، سررسید ۱۴۰۴/۰۹/۱۵</AppText>
        </CollapsibleCard>
        <CollapsibleCard
          title="حساب‌های بانکی طرف حساب و شماره‌های شبای ثبت‌شده"
          defaultExpanded
          testID="card-accounts"
        >
          <AppText>هنوز حسابی ثبت نشده است.</AppText>
        </CollapsibleCard>
        <CollapsibleCard
          title="حساب‌های بانکی طرف حساب و شماره‌های شبای ثبت‌شده"
          summary={<Badge label="۲ حساب" />}
          testID="card-accounts-closed"
        />
      </ScrollView>
      <ScrollToTopButton
        visible={visible}
        onPress={() => list.current?.scrollTo({ y: 0, animated: true })}
        testID="buttons-scroll-top"
      />
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row' } });
