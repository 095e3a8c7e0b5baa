/*
 * Fills the screen with one receipt photo and a draggable frame, and lets the user rotate the
 * photo, choose the kind of receipt and send it. Only the frame lives here, in `useCropBox`;
 * photo, kind, busy state and error come from the parent, and each button just reports back to it.
 * Sending passes the frame in the photo's own pixels, or null for the whole picture.
 */
import { StyleSheet, View } from 'react-native';

import { AppButton, AppText, InlineMessage, useTheme } from '@/design';
import { CropArea, Row } from '@/patterns';

import { FullScreen } from '../parts/FullScreen';
import { OutlineButton } from './OutlineButton';
import type { ReceiptBox, ReceiptPhoto, ReceiptPhotoKind } from './service';
import { useCropBox } from './useCropBox';

/**
 * The choices appear in this order. Each `kind` is also the value that is uploaded and the end of
 * the button's test id, so changing one affects more than the label.
 */
const KINDS: { kind: ReceiptPhotoKind; label: string }[] = [
  { kind: 'auto', label: 'خودکار' },
  { kind: 'pos_voucher', label: 'وچر کارتخوان' },
  { kind: 'bank_transfer', label: 'حوالهٔ بانکی' },
];

interface ReceiptCropperProps {
  /**
   * A rotated photo has to arrive with a new `uri`: `useCropBox` ties the dragged frame to the
   * `uri`, and the old frame would not fit the turned picture.
   */
  photo: ReceiptPhoto;
  /** The photo is being rotated or uploaded. */
  isBusy: boolean;
  /** The text of the screen's error line, which the cropper hides. */
  error: string;
  kind: ReceiptPhotoKind;
  /**
   * The choice is held by the parent, so a tap shows as checked only after the new `kind` comes
   * back as a prop.
   */
  onKind: (kind: ReceiptPhotoKind) => void;
  onRotate: () => void;
  /** Null means the whole picture. */
  onConfirm: (box: ReceiptBox | null) => void;
  /**
   * Called by the cancel button and by the closing of the full screen. Unlike the other buttons,
   * cancel stays enabled while `isBusy`.
   */
  onCancel: () => void;
}

export function ReceiptCropper({
  photo,
  isBusy,
  error,
  kind,
  onKind,
  onRotate,
  onConfirm,
  onCancel,
}: ReceiptCropperProps) {
  const { component, controlHeight, space } = useTheme();
  // `photoBox` is null until the crop area has been measured, which keeps the send button disabled
  // until there is a frame to send. The button without a frame doesn't depend on it. If the user
  // drags nothing, `photoBox` is the suggested frame, or the default one.
  const { area, photoBox } = useCropBox(photo);

  return (
    <FullScreen backgroundColor="#000" onClose={onCancel} testID="receipt-cropper">
      <View style={{ padding: space[4], paddingBottom: 0, gap: space[1] }}>
        <AppText variant="heading4" accessibilityRole="header" style={styles.title}>
          کادر رسید
        </AppText>
        <AppText variant="caption" style={styles.hint}>
          گوشه‌ها را بکشید تا فقط دور رسید را بگیرد. اگر کل عکس رسید است، «بدون کادر» را بزنید.
        </AppText>
      </View>
      <CropArea uri={photo.uri} {...area} handleLabel="کشیدن گوشهٔ کادر" testID="receipt-crop" />
      <View style={{ padding: space[4], paddingTop: space[2], gap: space[3] }}>
        {!!error && <InlineMessage tone="danger" text={error} testID="receipt-cropper-error" />}
        <OutlineButton
          title="چرخش ۹۰ درجه"
          icon="rotate-right"
          accessibilityLabel="چرخاندن عکس"
          disabled={isBusy}
          onPress={onRotate}
          style={styles.centred}
          testID="btn-receipt-rotate"
        />
        <Row accessibilityRole="radiogroup" accessibilityLabel="نوع رسید">
          {KINDS.map(choice => (
            <OutlineButton
              key={choice.kind}
              title={choice.label}
              accessibilityRole="radio"
              aria-checked={choice.kind === kind}
              isFilled={choice.kind === kind}
              disabled={isBusy}
              onPress={() => onKind(choice.kind)}
              style={styles.share}
              testID={`receipt-kind-${choice.kind}`}
            />
          ))}
        </Row>
        <Row>
          <View style={styles.share}>
            <OutlineButton
              title="انصراف"
              onPress={onCancel}
              style={{ minHeight: controlHeight.lg, borderRadius: component.buttonRadius }}
              testID="btn-receipt-cancel"
            />
          </View>
          <View style={styles.wideShare}>
            <AppButton
              title="بدون کادر"
              variant="secondary"
              disabled={isBusy}
              onPress={() => onConfirm(null)}
              testID="btn-receipt-no-box"
            />
          </View>
          <View style={styles.wideShare}>
            <AppButton
              title="ارسال"
              loading={isBusy}
              disabled={!photoBox}
              onPress={() => onConfirm(photoBox)}
              testID="btn-receipt-send"
            />
          </View>
        </Row>
      </View>
    </FullScreen>
  );
}

/**
 * The shares only matter relative to their neighbours. In the bottom row they are 3, 4 and 4, so
 * of 110 points without gaps cancel gets 30 and the others 40 each; the kinds all have 3 and are
 * equally wide.
 */
const styles = StyleSheet.create({
  title: { color: '#fff' },
  hint: { color: '#ddd' },
  centred: { alignSelf: 'center' },
  share: { flex: 3 },
  wideShare: { flex: 4 },
});
