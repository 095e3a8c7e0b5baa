/*
 * Full-screen scanner that joins the camera, its permission and the scanning state.
 * useCameraAccess decides whether the camera or the permission request is shown, and useScanning
 * supplies the status text, the retry state and the handlers. A code seen by the camera goes to
 * onCodeInView, and results reach the caller through the listeners.
 */
import { useCameraPermissions } from 'expo-camera';
import { useEffect } from 'react';
import { AppState, Linking, StyleSheet, View } from 'react-native';

import { AppButton, AppText, useTheme } from '@/design';
import { Row, SquareButton } from '@/patterns';

import { FullScreen } from '../parts/FullScreen';
import { Notice } from '../parts/Notice';
import { ScannerCamera } from './ScannerCamera';
import { type ScanListeners, useScanning } from './useScanning';

export function BarcodeScanner({ onClose, ...listeners }: ScanListeners & { onClose: () => void }) {
  const { color, radius, space } = useTheme();
  const { isGranted, ask } = useCameraAccess();
  // The permission doubles as the hook's watching flag, so the thirty-second window doesn't run
  // down while the user is still deciding. The gallery button needs no camera permission and works
  // in both cases.
  const { status, isWindowOver, isReadingGallery, onCodeInView, scanFromGallery, scanAgain } = useScanning(
    isGranted,
    listeners,
  );

  return (
    <FullScreen backgroundColor={color.bgSurface} onClose={onClose} testID="scanner-barcode">
      <View style={[styles.fill, { padding: space[4], gap: space[3] }]}>
        <Row>
          <AppText variant="heading4" accessibilityRole="header" style={styles.fill}>
            خواندن بارکد یا QR
          </AppText>
          <SquareButton icon="close" label="بستن اسکنر" onPress={onClose} testID="btn-scanner-close" />
        </Row>
        <View style={[styles.view, { borderRadius: radius.xl, backgroundColor: color.bgCanvas }]}>
          {isGranted ? (
            <ScannerCamera onCodeInView={takeStill => void onCodeInView(takeStill)} />
          ) : (
            <View style={{ padding: space[4], gap: space[3] }}>
              <AppText tone="secondary" style={styles.centred}>
                برای خواندن بارکد به دوربین نیاز است.
              </AppText>
              <AppButton title="اجازهٔ دوربین" onPress={ask} testID="btn-scanner-permission" />
            </View>
          )}
        </View>
        <Notice text={status} style={styles.centred} testID="scanner-status" />
        {isWindowOver && <AppButton title="اسکن دوباره" onPress={scanAgain} testID="btn-scanner-retry" />}
        <AppButton
          title={isReadingGallery ? 'در حال خواندن…' : 'انتخاب عکس از گالری'}
          variant="secondary"
          disabled={isReadingGallery}
          onPress={() => void scanFromGallery()}
          testID="btn-scanner-gallery"
        />
        <AppButton title="انصراف" variant="secondary" onPress={onClose} testID="btn-scanner-cancel" />
      </View>
    </FullScreen>
  );
}

/** After two refusals the button opens the phone's settings. The permission is read again when the user returns. */
function useCameraAccess() {
  const [permission, request, readAgain] = useCameraPermissions();

  useEffect(() => {
    // A permission changed in the phone's settings isn't reported to the hook, so it is read again
    // each time the app becomes active.
    const watch = AppState.addEventListener('change', state => state === 'active' && void readAgain());
    return () => watch.remove();
  }, [readAgain]);

  // The permission is null until it has first been read. That counts as not granted, so the camera
  // isn't mounted too early.
  return {
    isGranted: permission?.granted === true,
    // Compared with false on purpose: while the permission is still null, the button asks for it
    // and doesn't open the settings.
    ask: () => void (permission?.canAskAgain === false ? Linking.openSettings() : request()),
  };
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  view: { flex: 1, justifyContent: 'center', overflow: 'hidden' },
  centred: { textAlign: 'center' },
});
