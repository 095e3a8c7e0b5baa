/*
 * Takes a picture through picking, rotating, cropping and finishing, then appends it to a form and
 * reports the resulting sizes. A picked image feeds the cropper, whose confirmation goes to
 * finish, and the finished image appears in a card of its own. The asynchronous steps all go
 * through run, which handles the busy flag and the error text for them.
 */
import { Image } from 'expo-image';
import { useState } from 'react';

import { AppButton } from '@/design/components/buttons/AppButton';
import { InlineMessage } from '@/design/components/feedback/InlineMessage';
import { Card } from '@/design/components/frame/Card';
import { Screen } from '@/design/components/frame/Screen';
import { ImageCropper } from '@/design/components/picture/ImageCropper';
import {
  appendFile,
  type CropRect,
  finishImage,
  type ImageSource,
  type PickedImage,
  pickImage,
  rotateImage,
} from '@/design/pictures';
import { AppText } from '@/design/theme/AppText';

/**
 * The value is passed to pickImage and also forms the button's testID.
 */
const sources: { value: ImageSource; label: string }[] = [
  { value: 'camera', label: 'عکس با دوربین' },
  { value: 'gallery', label: 'انتخاب از گالری' },
  { value: 'files', label: 'انتخاب فایل' },
];

/** All steps of a picture: picked, rotated, cropped, finished and added to a form. */
export default function PicturesPage() {
  // Null means there is nothing to crop. Cancelling and finishing both return it to null, while
  // rotating replaces it, so a later crop applies to the rotated image.
  const [picked, setPicked] = useState<PickedImage | null>(null);
  const [finished, setFinished] = useState<PickedImage | null>(null);
  const [report, setReport] = useState('');
  const [problem, setProblem] = useState('');
  const [busy, setBusy] = useState(false);

  // Expects an async step, so that a failure arrives as a rejection. A plain function that throws
  // at once would bypass the catch and leave busy set.
  async function run(step: () => Promise<void>) {
    setBusy(true);
    setProblem('');
    // Catching here lets the line that clears busy run after a failure too. Anything thrown that
    // is not an Error gets the general message.
    await step().catch(error =>
      setProblem(error instanceof Error ? error.message : 'خواندن تصویر انجام نشد.'),
    );
    setBusy(false);
  }

  // State changes only after all the work has succeeded. If a step fails, picked is untouched, so
  // the cropper keeps its image and the user can confirm again.
  async function finish(image: PickedImage, crop: CropRect | null) {
    const result = await finishImage(image, crop);
    const form = new FormData();
    await appendFile(form, 'file', { uri: result.uri, name: 'receipt.jpg', type: result.mimeType });
    // Reads the whole form back as a blob, so formBytes measures the form and not the image alone.
    const { size } = await new Response(form).blob();
    setReport(JSON.stringify({ crop, width: result.width, height: result.height, formBytes: size }));
    setFinished(result);
    setPicked(null);
  }

  return (
    <Screen>
      <Card title="پیوست تصویر">
        {sources.map(({ value, label }) => (
          <AppButton
            key={value}
            title={label}
            variant="secondary"
            disabled={busy}
            onPress={() => run(async () => setPicked(await pickImage(value)))}
            testID={`btn-${value}`}
          />
        ))}
        {problem !== '' && <InlineMessage text={problem} tone="danger" testID="picture-error" />}
      </Card>
      {finished && (
        <Card title="نتیجه">
          <AppText variant="caption" testID="picture-report">
            {report}
          </AppText>
          <Image
            source={finished.uri}
            style={{ width: '100%', aspectRatio: finished.width / finished.height }}
          />
        </Card>
      )}
      <ImageCropper
        image={picked}
        title="برش رسید"
        busy={busy}
        onCancel={() => setPicked(null)}
        onConfirm={crop => picked && run(() => finish(picked, crop))}
        onRotate={() => picked && run(async () => setPicked(await rotateImage(picked)))}
      />
    </Screen>
  );
}
