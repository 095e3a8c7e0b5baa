/*
 * Shows the save button of a draft, an optional discard button and the message of a failed save.
 * While a save is running, the discard button is disabled.
 */
import { StyleSheet, View } from 'react-native';

import { AppButton, InlineMessage } from '@/design';
import { type Progress, Row } from '@/patterns';

interface DraftActionsProps {
  canSave: boolean;
  saving: Pick<Progress, 'isBusy' | 'message'>;
  onSave: () => void;
  /**
   * Without it there is no discard button, and the save button has the row to itself.
   */
  onDiscard?: () => void;
  discardLabel?: string;
  testID: string;
}

export function DraftActions({
  canSave,
  saving,
  onSave,
  onDiscard,
  discardLabel = 'انصراف',
  testID,
}: DraftActionsProps) {
  return (
    <>
      {!!saving.message && <InlineMessage tone="danger" text={saving.message} testID={`${testID}-error`} />}
      <Row>
        <View style={styles.save}>
          <AppButton
            testID={`${testID}-save`}
            title="ثبت"
            disabled={!canSave}
            loading={saving.isBusy}
            onPress={onSave}
          />
        </View>
        {onDiscard && (
          <View style={styles.discard}>
            <AppButton
              testID={`${testID}-discard`}
              title={discardLabel}
              variant="secondary"
              disabled={saving.isBusy}
              onPress={onDiscard}
            />
          </View>
        )}
      </Row>
    </>
  );
}

/**
 * The buttons share the free width 3 to 2, so 300 points become 180 and 120.
 */
const styles = StyleSheet.create({ save: { flex: 3 }, discard: { flex: 2 } });
