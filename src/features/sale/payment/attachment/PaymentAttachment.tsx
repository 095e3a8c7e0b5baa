/*
 * Lets the user attach, replace and view the pictures of one payment. A chip opens the source
 * sheet for its slot, the chosen source goes to useAttaching, and the picture held there opens the
 * cropper, which sends or cancels it. Viewing takes a separate path through the stored image's
 * address and the lightbox.
 */
import { useState } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';

import { useServerImage } from '@/core/server/serverImages';
import { ImageCropper, ImageLightbox, useTheme } from '@/design';
import { Row } from '@/patterns';

import type { PaymentDetail } from '../records';
import { CHEQUE_IMAGE_SLOTS, type ImageSlot, storedImageOf } from './rules';
import { SlotChip } from './SlotChip';
import { SourceSheet } from './SourceSheet';
import { useAttaching } from './useAttaching';

interface PaymentAttachmentProps {
  orderHeaderId: string;
  payment: PaymentDetail;
  /** The name of the picture. */
  label: string;
  /** A cheque has a picture of each side. */
  isCheque: boolean;
  testID: string;
}

export function PaymentAttachment({
  orderHeaderId,
  payment,
  label,
  isCheque,
  testID,
}: PaymentAttachmentProps) {
  const { color } = useTheme();
  // The slot whose source is being chosen; null keeps the source sheet closed.
  const [choosingFor, setChoosingFor] = useState<ImageSlot | null>(null);
  // The empty text closes the lightbox, so a path is set only from a slot that has a picture.
  const [viewedPath, setViewedPath] = useState('');
  const viewed = useServerImage(viewedPath);
  const { held, isBusy, failure, pick, rotate, send, cancel } = useAttaching(
    orderHeaderId,
    payment.paymentId,
  );
  // Slot 0 makes storedImageOf read imageName alone and attachmentFields leave out the slot. A
  // cheque uses slots 1 and 2 instead.
  const slots = isCheque ? CHEQUE_IMAGE_SLOTS : [{ slot: 0, title: label }];

  return (
    <Row style={styles.chips}>
      {slots.map(slot => {
        const path = storedImageOf(payment, slot.slot);
        return (
          <SlotChip
            key={slot.slot}
            {...slot}
            hasImage={path !== ''}
            disabled={isBusy}
            onAttach={() => setChoosingFor(slot)}
            onView={() => setViewedPath(path)}
            testID={testID}
          />
        );
      })}
      {isBusy && <ActivityIndicator color={color.accentDefault} accessibilityLabel="در حال پیوست تصویر" />}
      <SourceSheet
        testID={testID}
        visible={choosingFor !== null}
        onChoose={source => {
          // The sheet must start closing first, because pick waits for it to slide out. The next
          // line still sees the slot, since choosingFor keeps its value within this render.
          setChoosingFor(null);
          if (choosingFor) void pick(choosingFor, source);
        }}
        onClose={() => setChoosingFor(null)}
      />
      <ImageCropper
        testID={`${testID}-cropper`}
        image={held?.image ?? null}
        title={isCheque ? `برش تصویر ${held?.title ?? ''}` : `برش ${label}`}
        busy={isBusy}
        failure={failure}
        onRotate={() => void rotate()}
        onConfirm={send}
        onCancel={cancel}
      />
      <ImageLightbox
        testID={`${testID}-lightbox`}
        title={label}
        source={viewed}
        visible={viewedPath !== ''}
        onClose={() => setViewedPath('')}
      />
    </Row>
  );
}

const styles = StyleSheet.create({ chips: { flex: 1, flexWrap: 'wrap' } });
