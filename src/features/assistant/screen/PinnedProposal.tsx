import { useRef } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

import { AppButton, useTheme } from '@/design';
import { ErrorBoundary, useTakesPress } from '@/patterns';

import { ConfirmCard, type ConfirmCardProps } from '../confirm/ConfirmCard';
import type { ActionProposal, AssistantActionResult } from '../payloads';

/** Enough for the total, the warnings and the buttons; the conversation keeps as much. */
const SHARE_OF_WINDOW = 1 / 3;

interface PinnedProposalProps extends Pick<ConfirmCardProps, 'mayStand' | 'onDecided' | 'onDoubt'> {
  proposal: ActionProposal;
  /** Only a failure is still pinned. */
  result?: AssistantActionResult;
  onPostpone: (actionId: string) => void;
}

/** The newest open proposal once more, where it can't scroll out of sight. */
export function PinnedProposal({ proposal, result, onPostpone, ...decision }: PinnedProposalProps) {
  const { space } = useTheme();
  const { height } = useWindowDimensions();
  const takesPress = useTakesPress();
  const box = useRef<ScrollView>(null);
  // Where a proposal is long, or the keyboard takes its room, the total and the buttons stay in view.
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
          draw={confirm => (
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
