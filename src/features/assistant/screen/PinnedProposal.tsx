import { useRef } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

import { AppButton, useTheme } from '@/design';
import { ErrorBoundary, useTakesPress } from '@/patterns';

import { ConfirmCard, type ConfirmCardProps } from '../confirm/ConfirmCard';
import type { ActionProposal, AssistantActionResult } from '../payloads';

/** Enough for the total, the warnings and the buttons. The conversation keeps about as much. */
const SHARE_OF_WINDOW = 1 / 3;

interface PinnedProposalProps extends Pick<ConfirmCardProps, 'mayStand' | 'onDecided' | 'onDoubt'> {
  proposal: ActionProposal;
  /** Only a failed result: after any other, the proposal isn't pinned. */
  result?: AssistantActionResult;
  onPostpone: (actionId: string) => void;
}

/** Shows the newest open proposal a second time, where it can't scroll out of view. */
export function PinnedProposal({ proposal, result, onPostpone, ...decision }: PinnedProposalProps) {
  const { space } = useTheme();
  const { height } = useWindowDimensions();
  const takesPress = useTakesPress();
  const box = useRef<ScrollView>(null);
  // Keeps the total and the buttons in view if the proposal is long or the keyboard is open.
  const showEnd = () => box.current?.scrollToEnd({ animated: false });

  return (
    <View testID="assistant-pinned" style={[styles.area, { gap: space[2] }]}>
      <ScrollView
        ref={box}
        onContentSizeChange={showEnd}
        onLayout={showEnd}
        keyboardShouldPersistTaps="handled"
        style={{ maxHeight: height * SHARE_OF_WINDOW }}
      >
        <ErrorBoundary
          subject={proposal}
          render={confirm => (
            <ConfirmCard
              confirm={confirm}
              result={result}
              {...decision}
              isPinned
              testID="assistant-pinned-card"
            />
          )}
        />
      </ScrollView>
      <AppButton
        title={result ? 'بستن' : 'بعداً'}
        variant="secondary"
        disabled={!takesPress}
        onPress={() => onPostpone(proposal.action_id)}
        testID="btn-pinned-later"
      />
    </View>
  );
}

const styles = StyleSheet.create({ area: { flexShrink: 1 } });
