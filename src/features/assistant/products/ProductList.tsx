import { type ReactNode, useRef } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { useTheme } from '@/design';

const NEAR_END = 120;

interface ProductListProps {
  /** After a failure, only the user's scrolling down loads again. A change of size would repeat it forever. */
  hasFailed: boolean;
  onNearEnd: () => void;
  children: ReactNode;
  testID: string;
}

/** A list that scrolls inside the conversation, and calls `onNearEnd` shortly before its end. */
export function ProductList({ hasFailed, onNearEnd, children, testID }: ProductListProps) {
  const { space } = useTheme();
  const measures = useRef({ viewport: 0, content: 0, offset: 0 });

  function note(change: Partial<typeof measures.current>) {
    const isGoingDown = (change.offset ?? 0) > measures.current.offset;
    const { viewport, content, offset } = Object.assign(measures.current, change);
    const isNearEnd = viewport > 0 && content > 0 && content - viewport - offset < NEAR_END;
    if (isNearEnd && (isGoingDown || !hasFailed)) onNearEnd();
  }

  return (
    <ScrollView
      nestedScrollEnabled
      keyboardShouldPersistTaps="handled"
      scrollEventThrottle={64}
      onScroll={({ nativeEvent: { contentOffset, contentSize } }) =>
        note({ offset: contentOffset.y, content: contentSize.height })
      }
      onLayout={event => note({ viewport: event.nativeEvent.layout.height })}
      onContentSizeChange={(_, content) => note({ content })}
      testID={testID}
      style={styles.list}
      contentContainerStyle={{ gap: space[2] }}
    >
      {children}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ list: { maxHeight: 460 } });
