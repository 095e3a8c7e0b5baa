import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { toPersianDigits } from '@/core/format/digits';
import { useTheme } from '@/design';
import { Caption } from '@/patterns';

import type { ColumnFit } from './columns';
import { frameSnapping } from './snapping';

interface GridProps {
  fit: ColumnFit;
  children: ReactNode;
}

/** The frame of a table. It scrolls sideways if the columns don't fit. */
export function Grid({ fit: { widths, inView }, children }: GridProps) {
  const { color, radius } = useTheme();
  const goesOn = inView < widths.length;
  return (
    <>
      <Caption
        text={
          goesOn && `جدول ${toPersianDigits(widths.length)} ستون دارد؛ برای دیدن بقیه آن را به کنار بکشید.`
        }
      />
      {/* A border on the scroll view itself would shift its pages. */}
      <View style={[styles.frame, { borderColor: color.borderSubtle, borderRadius: radius.lg }]}>
        <ScrollView
          horizontal
          nestedScrollEnabled
          showsHorizontalScrollIndicator={false}
          keyboardShouldPersistTaps="handled"
          tabIndex={0}
          {...frameSnapping}
          contentContainerStyle={{ width: `${(100 * widths.length) / inView}%` }}
        >
          <View style={styles.fill}>{children}</View>
        </ScrollView>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  frame: { borderWidth: 1, overflow: 'hidden' },
  fill: { flexGrow: 1 },
});
