/*
 * Draws the bar above the assistant's conversation: avatar, title with a status line, cart button
 * and a button for a new conversation. It holds no state. The cart count and the permission to
 * start anew come in as props, and presses go straight out through the two callbacks, so the
 * parent decides what they do.
 */
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';

import { toPersianDigits } from '@/core/format/digits';
import { AppText, useTheme } from '@/design';
import { Caption, Icon, PillButton, Row } from '@/patterns';

import { AssistantAvatar } from '../parts/AssistantAvatar';

/** In a narrower window, the title needs more room: the gaps are smaller, and the button has no icon. */
const NARROW_WINDOW = 360;

interface ChatHeaderProps {
  /** The number of lines in the conversation's cart. */
  cartCount: number;
  onCart: () => void;
  onNewConversation: () => void;
  /**
   * False disables the button for a new conversation but doesn't hide it, so the bar keeps its
   * layout.
   */
  canStartNew: boolean;
}

export function ChatHeader({ cartCount, onCart, onNewConversation, canStartNew }: ChatHeaderProps) {
  const { color, iconSize, space } = useTheme();
  // Read from the window on each render, so turning the device updates it. A width of exactly 360
  // isn't narrow.
  const isNarrow = useWindowDimensions().width < NARROW_WINDOW;
  // False for an empty cart, so the spoken label below leaves out the number. Otherwise the same
  // digits go into the label and the badge.
  const count = cartCount > 0 && toPersianDigits(cartCount);

  return (
    <Row
      testID="assistant-header"
      gap={isNarrow ? 1 : 2}
      style={[
        styles.bar,
        { padding: space[2], backgroundColor: color.bgSurface, borderColor: color.borderSubtle },
      ]}
    >
      <AssistantAvatar size={44} />
      <View style={styles.titles}>
        <AppText variant="heading5" accessibilityRole="header" numberOfLines={1}>
          دستیار هوشمند بازار
        </AppText>
        <Row gap={1}>
          <View style={[styles.dot, { backgroundColor: color.statusSuccessText }]} />
          <Caption text="آنلاین · پاسخگوی سوالات و جستجوی کالا" numberOfLines={1} style={styles.titles} />
        </Row>
      </View>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={count ? `سبد خرید، ${count} ردیف` : 'سبد خرید'}
        onPress={onCart}
        testID="btn-assistant-cart"
        style={[styles.cart, { backgroundColor: color.accentSubtle }]}
      >
        <Icon name="cart-outline" size={iconSize.md} color={color.accentDefault} />
        {/* The design's badge only counts to nine. */}
        <Caption
          text={count}
          tone="onAccent"
          allowFontScaling={false}
          testID="assistant-cart-count"
          style={[styles.count, { backgroundColor: color.statusDangerText }]}
        />
      </Pressable>
      <PillButton
        look="soft"
        label="گفتگوی تازه"
        icon={isNarrow ? undefined : 'refresh'}
        disabled={!canStartNew}
        onPress={onNewConversation}
        testID="btn-assistant-new"
      />
    </Row>
  );
}

/**
 * `titles` serves both the column and the caption: each takes the width left in its row, so long
 * text is cut instead of pushing the buttons out. The badge's radius is half its minimum width,
 * which keeps one digit round, while more digits widen it.
 */
const styles = StyleSheet.create({
  bar: { borderBottomWidth: 1 },
  titles: { flex: 1 },
  dot: { width: 8, height: 8, borderRadius: 4 },
  cart: { width: 40, height: 40, borderRadius: 20, alignItems: 'center', justifyContent: 'center' },
  count: {
    position: 'absolute',
    top: -4,
    end: -4,
    minWidth: 18,
    paddingHorizontal: 4,
    borderRadius: 9,
    textAlign: 'center',
  },
});
