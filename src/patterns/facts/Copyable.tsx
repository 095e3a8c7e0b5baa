import { StyleSheet, View } from 'react-native';

import { splitAtCodes } from '@/core/format/digits';
import { AppText, type AppTextProps, useTheme } from '@/design';
import { typedFrom } from '@/design/theme/textFlow';

interface CopyableProps extends Omit<AppTextProps, 'selectable'> {
  children: string;
}

/**
 * A text that the user can copy. Each code in it is a text element of its own, which keeps its groups in order. The
 * marks that do this inside a line would be copied too, and a bank's app refuses them.
 */
export function Copyable({ children, style, ...look }: CopyableProps) {
  const { space } = useTheme();
  return (
    <View style={[styles.line, { columnGap: space[1] }, style]}>
      {splitAtCodes(children).map((piece, place) => {
        const isCode = place % 2 === 1;
        return (
          !!piece.trim() && (
            <AppText
              key={place}
              variant="label"
              selectable
              {...look}
              style={[styles.piece, isCode && styles.code]}
            >
              {piece.trim()}
            </AppText>
          )
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', flexWrap: 'wrap' },
  piece: { flexShrink: 1 },
  code: { ...typedFrom('left'), textAlign: 'right' },
});
