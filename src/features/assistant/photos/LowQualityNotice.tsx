/*
 * Shows the warning about a poor photo with two ways out: try again through `onForce`, or give up
 * through `onCancel`. It keeps no state of its own; the parent decides when it appears and what
 * both choices do.
 */
import { StyleSheet, View } from 'react-native';

import { AppButton, InlineMessage, useTheme } from '@/design';
import { Row } from '@/patterns';

interface LowQualityNoticeProps {
  message: string;
  /**
   * Disables only the retry button; the cancel button still works during a request.
   */
  isBusy: boolean;
  onForce: () => void;
  onCancel: () => void;
}

export function LowQualityNotice({ message, isBusy, onForce, onCancel }: LowQualityNoticeProps) {
  const { space } = useTheme();
  return (
    <View testID="assistant-low-quality" style={{ gap: space[2] }}>
      <InlineMessage tone="warning" text={message} />
      <Row>
        <View style={styles.main}>
          <AppButton
            title="باز هم امتحان کن"
            variant="secondary"
            disabled={isBusy}
            onPress={onForce}
            testID="btn-receipt-force"
          />
        </View>
        <AppButton title="انصراف" variant="secondary" onPress={onCancel} testID="btn-receipt-force-cancel" />
      </Row>
    </View>
  );
}

const styles = StyleSheet.create({ main: { flex: 1 } });
