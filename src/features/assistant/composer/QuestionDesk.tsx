/*
 * Gathers typed text, speech, receipt photos and barcode scans in one place and hands finished
 * questions to the parent. Speech and typing write to the same text and both end in sendText,
 * which adds the ids of the attached photos and then empties the desk. A picked photo goes through
 * the cropper and an upload before it joins the tray. A scan doesn't become a question: its result
 * opens in a sheet of its own.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTheme } from '@/design';
import { SheetSlot } from '@/patterns';

import type { CardActions } from '../bubble/cardActions';
import { Notice } from '../parts/Notice';
import type { BarcodeResult } from '../payloads';
import { LowQualityNotice } from '../photos/LowQualityNotice';
import { ReceiptCropper } from '../photos/ReceiptCropper';
import { ReceiptTray } from '../photos/ReceiptTray';
import type { ReceiptAttachment } from '../photos/service';
import { useReceiptPhotos } from '../photos/useReceiptPhotos';
import { BarcodeResultSheet } from '../scanner/BarcodeResultSheet';
import { BarcodeScanner } from '../scanner/BarcodeScanner';
import { AssistantComposer } from './AssistantComposer';
import { useSpeechToText } from './useSpeechToText';

interface QuestionDeskProps extends Pick<CardActions, 'getSessionId' | 'onAddToCart'> {
  /**
   * Checked in sendText itself, because a spoken question arrives there without passing the
   * composer's own check.
   */
  canSend: boolean;
  canSendPhotos: boolean;
  isStreaming: boolean;
  retrySeconds: number;
  onSend: (text: string, attachmentIds: string[]) => void;
  onStop: () => void;
  onUploaded: (attachment: ReceiptAttachment) => void;
  /** Shown right above the composer. */
  children: ReactNode;
}

/** Here the user types, speaks, photographs or scans a question. It holds the text, so typing renders no messages. */
export function QuestionDesk(props: QuestionDeskProps) {
  const {
    canSend,
    canSendPhotos,
    isStreaming,
    retrySeconds,
    getSessionId,
    onSend,
    onStop,
    onUploaded,
    onAddToCart,
    children,
  } = props;
  const { color, space } = useTheme();
  const [text, setText] = useState('');
  // Uploaded receipts that wait for the next question. The tray removes one by object identity, so
  // the entries must not be copied in between.
  const [attached, setAttached] = useState<readonly ReceiptAttachment[]>([]);
  // Shared by photos and the scanner. It takes precedence over the speech error in the notice, and
  // the cropper shows it as well.
  const [error, setError] = useState('');
  const [isScanning, setIsScanning] = useState(false);
  const [scanResult, setScanResult] = useState<BarcodeResult | null>(null);

  // If sending isn't possible now, the text and the photos stay for another try. An empty question
  // isn't refused here: the composer allows it when a photo is attached.
  function sendText(question: string) {
    if (!canSend) return;
    onSend(
      question,
      attached.map(({ attachment_id }) => attachment_id),
    );
    setText('');
    setAttached([]);
  }

  // The updater form keeps both receipts if two uploads finish before the next render.
  function attach(attachment: ReceiptAttachment) {
    setAttached(earlier => [...earlier, attachment]);
    onUploaded(attachment);
  }

  // Opening the scanner or closing it without a failure clears the old error; a failure closes it
  // and leaves its message on the desk.
  function showScanner(isShown: boolean, failure = '') {
    setIsScanning(isShown);
    setError(failure);
  }

  // Each result replaces the whole text, since the hook puts the earlier typed words in front; a
  // final one is sent at once.
  const speech = useSpeechToText(setText, sendText);
  const photos = useReceiptPhotos({ getSessionId, onUploaded: attach, onError: setError });
  // A photo opens the cropper. A lowQuality entry keeps its photo and box, so forcing the upload
  // needs no second crop.
  const { photo, lowQuality } = photos;
  function sendByHand() {
    // Must come before sending: a late speech result would otherwise refill the emptied field and
    // send the question again.
    speech.drop();
    sendText(text);
  }
  // Stopping still lets the recognizer deliver a final result, which is then sent, unlike drop.
  // Starting passes the current text, to which the words are added.
  const toggleMic = () => (speech.isListening ? speech.stop() : speech.start(text));

  return (
    <View
      style={[
        styles.desk,
        {
          gap: space[2],
          padding: space[2],
          backgroundColor: color.bgSurface,
          borderColor: color.borderSubtle,
        },
      ]}
    >
      <ReceiptTray
        receipts={attached}
        onRemove={removed => setAttached(attached.filter(each => each !== removed))}
      />
      {photos.isBusy && !photo && <Notice text="در حال خواندن…" />}
      <Notice text={error || speech.error} tone="danger" testID="assistant-input-error" />
      {lowQuality && (
        <LowQualityNotice
          message={lowQuality.message}
          isBusy={photos.isBusy}
          onForce={() => photos.upload(lowQuality.photo, lowQuality.box, true)}
          onCancel={photos.dropLowQuality}
        />
      )}
      {children}
      <AssistantComposer
        value={text}
        onChangeText={setText}
        onSend={sendByHand}
        onStop={onStop}
        isStreaming={isStreaming}
        retrySeconds={retrySeconds}
        tools={{
          onCamera: canSendPhotos ? () => photos.pick('camera') : undefined,
          onAttach: canSendPhotos ? () => photos.pick('gallery') : undefined,
          onScan: () => showScanner(true),
          onMic: toggleMic,
          isListening: speech.isListening,
          attachedCount: attached.length,
        }}
      />
      {photo && (
        <ReceiptCropper
          photo={photo}
          isBusy={photos.isBusy}
          error={error}
          kind={photos.kind}
          onKind={photos.setKind}
          onRotate={() => photos.rotatePhoto(photo)}
          onConfirm={box => photos.upload(photo, box)}
          onCancel={photos.dropPhoto}
        />
      )}
      {isScanning && (
        <BarcodeScanner
          onClose={() => showScanner(false)}
          onFail={message => showScanner(false, message)}
          onResult={result => {
            // Closes the scanner first, which also clears an earlier error, so the result sheet
            // doesn't open over a running scanner.
            showScanner(false);
            setScanResult(result);
          }}
        />
      )}
      <SheetSlot sheet={scanResult}>
        {(result, visible) => (
          <BarcodeResultSheet
            visible={visible}
            result={result}
            onAddToCart={onAddToCart}
            onClose={() => setScanResult(null)}
          />
        )}
      </SheetSlot>
    </View>
  );
}

// When the keyboard opens, the pinned proposal shrinks, never the composer.
const styles = StyleSheet.create({ desk: { flexShrink: 1, borderTopWidth: 1 } });
