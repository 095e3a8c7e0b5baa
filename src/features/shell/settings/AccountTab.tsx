/*
 * Fills the account tab of the settings with the profile cards, a row that leads to the password
 * page and, where it is available, a switch for the recording mode.
 */
import { useRouter } from 'expo-router';
import { StyleSheet, View } from 'react-native';

import { AppText, Card, ToggleSwitch } from '@/design';

import { NavRow } from '../NavRow';
import { ProfileDetails } from '../profile/ProfileDetails';
import { RECORDING_MODE_AVAILABLE, setRecordingMode, useRecordingMode } from '../start/recordingMode';

export function AccountTab() {
  const router = useRouter();
  return (
    <>
      <ProfileDetails />
      <AppText variant="heading5" accessibilityRole="header">
        امنیت
      </AppText>
      <Card testID="card-security">
        <NavRow
          testID="btn-settings-password"
          icon="lock-reset"
          title="تغییر رمز عبور"
          onPress={() => router.navigate('/settings-password')}
        />
      </Card>
      {RECORDING_MODE_AVAILABLE && <RecordingModeCard />}
    </>
  );
}

/**
 * Names both the card and its switch. The text beside the switch says only on or off, so a screen
 * reader needs this name too.
 */
const RECORDING_MODE = 'حالت فیلم‌برداری';

function RecordingModeCard() {
  // The switch keeps no state of its own: it shows what this hook returns, and a change goes out
  // through setRecordingMode without being awaited.
  const isOn = useRecordingMode();
  return (
    <Card
      testID="card-recording-mode"
      title={RECORDING_MODE}
      subtitle="نشانگر محیط توسعه و کد تایید آزمایشی را پنهان می‌کند"
    >
      <View style={styles.row}>
        <AppText variant="label">{isOn ? 'روشن' : 'خاموش'}</AppText>
        <ToggleSwitch
          testID="switch-recording-mode"
          accessibilityLabel={RECORDING_MODE}
          value={isOn}
          onValueChange={next => void setRecordingMode(next)}
        />
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
