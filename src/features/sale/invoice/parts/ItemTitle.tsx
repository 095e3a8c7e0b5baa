/*
 * Shows an item's part number, name and a note in a tinted box.
 */
import { View } from 'react-native';

import { isolateCode, toPersianDigits } from '@/core/format/digits';
import { AppText, useTheme } from '@/design';
import { Caption } from '@/patterns';

interface ItemTitleProps {
  /**
   * A missing number is treated as an empty text, so the box keeps its three parts.
   */
  partNumber: string | null | undefined;
  name: string | null | undefined;
  note: string;
  /**
   * Changes only the tone of the part number; the note must give the reason in words.
   */
  isUnderPolicy?: boolean;
}

export function ItemTitle({ partNumber, name, note, isUnderPolicy = false }: ItemTitleProps) {
  const { color, radius, space } = useTheme();
  return (
    <View style={{ padding: space[3], borderRadius: radius.lg, backgroundColor: color.bgCanvas }}>
      <AppText variant="label" tone={isUnderPolicy ? 'danger' : 'secondary'}>
        {isolateCode(toPersianDigits(partNumber ?? ''))}
      </AppText>
      <AppText variant="heading5">{name}</AppText>
      <Caption text={note} />
    </View>
  );
}
