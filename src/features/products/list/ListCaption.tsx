import { Pressable, StyleSheet, View } from 'react-native';

import { formatMoney } from '@/core/format/money';
import { ITEM_KINDS, type ItemKind } from '@/core/server/itemKinds';
import { AppText, useTheme } from '@/design';

import { inSentence } from '../rules';

interface ListCaptionProps {
  kind: ItemKind;
  total: number;
  search: string | null;
  /** Given while filters are in force. */
  onClearFilters?: () => void;
}

/** How much the list holds, and why no more. */
export function ListCaption({ kind, total, search, onClearFilters }: ListCaptionProps) {
  const { controlHeight, space } = useTheme();
  const count = `${formatMoney(total)} ${ITEM_KINDS[kind].noun}`;
  return (
    <View>
      <AppText variant="caption" tone="muted" accessibilityLiveRegion="polite">
        {search === null ? count : `${count} برای «${inSentence(search)}»`}
      </AppText>
      {onClearFilters && (
        <Pressable
          accessibilityRole="button"
          hitSlop={space[1]}
          onPress={onClearFilters}
          style={[styles.link, { minHeight: controlHeight.sm }]}
        >
          <AppText variant="label" tone="accent">
            پاک کردن فیلترها
          </AppText>
        </Pressable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ link: { alignSelf: 'flex-start', justifyContent: 'center' } });
