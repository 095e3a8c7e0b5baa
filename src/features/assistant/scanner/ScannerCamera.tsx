/*
 * Shows the back camera and reports when one of the watched code types is in view. The code's
 * content is not passed on; the parent gets a function that takes a still.
 */
import { type BarcodeSettings, CameraView } from 'expo-camera';
import { useRef } from 'react';
import { StyleSheet } from 'react-native';

const WATCHED: BarcodeSettings = {
  barcodeTypes: ['qr', 'ean13', 'ean8', 'upc_a', 'upc_e', 'code128', 'code39', 'pdf417', 'datamatrix'],
};

interface ScannerCameraProps {
  onCodeInView: (takeStill: () => Promise<{ uri: string }>) => void;
}

export function ScannerCamera({ onCodeInView }: ScannerCameraProps) {
  const camera = useRef<CameraView>(null);
  // A ref is enough, because nothing on screen depends on it and a change needs no new render.
  const isReady = useRef(false);

  function notice() {
    const view = camera.current;
    if (!view || !isReady.current) return;
    // The picture is taken only if the parent calls this function, so sightings it ignores cost
    // nothing.
    onCodeInView(() => view.takePictureAsync({ quality: 0.6, skipProcessing: true, shutterSound: false }));
  }

  return (
    <CameraView
      ref={camera}
      facing="back"
      // The picture is uploaded unprocessed. In full size it would have several MB.
      pictureSize="1600x1200"
      barcodeScannerSettings={WATCHED}
      onCameraReady={() => {
        isReady.current = true;
      }}
      onBarcodeScanned={notice}
      style={styles.fill}
    />
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
