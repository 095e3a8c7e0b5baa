/*
 * Draws an answer's text line by line. `parseMarkdownLines` gives each line a kind, and `Line`
 * turns it into a gap, a heading, a paragraph or a list item, with the bold parts that
 * `inlineParts` finds.
 */
import { StyleSheet, Text, View } from 'react-native';

import { rightToLeft } from '@/core/format/digits';
import { AppText, fonts, useTheme } from '@/design';

import { inlineParts, type MarkdownLine, parseMarkdownLines } from './answerText';

export function Markdown({ text }: { text: string }) {
  return (
    <View style={styles.lines}>
      {parseMarkdownLines(text).map((line, place) => (
        <Line key={place} line={line} />
      ))}
    </View>
  );
}

function Line({ line }: { line: MarkdownLine }) {
  const { space } = useTheme();
  if (line.kind === 'break') return <View style={{ height: space[1] }} />;

  // `rightToLeft` gets the whole line, before it is split into parts. Bold parts are nested texts,
  // so they wrap together with the words around them.
  const words = (
    <AppText variant={line.kind === 'heading' ? 'label' : 'body'} style={styles.words}>
      {inlineParts(rightToLeft(line.text)).map(({ bold, text }, place) =>
        bold ? (
          <Text key={place} style={styles.bold}>
            {text}
          </Text>
        ) : (
          text
        ),
      )}
    </AppText>
  );
  // What remains is a list item. A numbered one shows its own marker with a dot, such as `3.`, and
  // the others a bullet.
  if (line.kind === 'heading' || line.kind === 'paragraph') return words;
  return (
    <View style={[styles.item, { gap: space[1] }]}>
      <AppText tone="secondary" style={styles.marker}>
        {line.kind === 'number' ? `${line.marker}.` : '•'}
      </AppText>
      {words}
    </View>
  );
}

const styles = StyleSheet.create({
  lines: { gap: 2 },
  item: { flexDirection: 'row' },
  words: { flexShrink: 1, lineHeight: 24 },
  marker: { minWidth: 18, lineHeight: 24, textAlign: 'center' },
  bold: { fontFamily: fonts.bold },
});
