/*
 * Draws an answer of the assistant as a bubble with a small tail. The text is split into blocks,
 * of which tables go to `AnswerTable` and the others to `Markdown`. Without a block, a muted
 * ellipsis fills the bubble. One table is enough to stretch the bubble over the full width.
 */
import { StyleSheet, View } from 'react-native';

import { withIsolatedCodes } from '@/core/format/digits';
import { AppText, useTheme } from '@/design';

import { AnswerTable } from '../tables/AnswerTable';
import { splitAnswer } from './answerText';
import { Markdown } from './Markdown';

interface AnswerBubbleProps {
  messageId: string;
  text: string;
  /** Whether a screen reader reads the answer aloud. */
  isNews: boolean;
}

export function AnswerBubble({ messageId, text, isNews }: AnswerBubbleProps) {
  const { color, component, space } = useTheme();
  // Codes are isolated before the split, so that tables and paragraphs both get the treated text.
  const blocks = splitAnswer(withIsolatedCodes(text));
  // Shared with the tail, a turned square that looks like part of the bubble only in the same
  // colour.
  const surface = { backgroundColor: color.bgSurface };
  return (
    <View
      accessibilityLiveRegion={isNews ? 'polite' : 'none'}
      style={[
        styles.bubble,
        blocks.some(({ kind }) => kind === 'table') && styles.wide,
        surface,
        { padding: space[3], gap: space[3], boxShadow: component.cardShadow },
      ]}
    >
      <View style={[styles.tail, surface]} />
      {blocks.length === 0 && <AppText tone="muted">…</AppText>}
      {blocks.map((block, place) =>
        block.kind === 'table' ? (
          <AnswerTable key={place} block={block} testID={`assistant-table-${messageId}-${place}`} />
        ) : (
          <Markdown key={place} text={block.text} />
        ),
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  bubble: { alignSelf: 'flex-end', maxWidth: '100%', borderRadius: 16, borderBottomEndRadius: 0 },
  wide: { alignSelf: 'stretch' },
  tail: { position: 'absolute', bottom: 2, end: -4, width: 10, height: 10, transform: [{ rotate: '45deg' }] },
});
