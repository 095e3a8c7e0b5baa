import { type Dispatch, type SetStateAction, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { toPersianDigits } from '@/core/format/digits';
import { AppButton, AppText, InlineMessage, useTheme } from '@/design';
import { AttachmentError } from '@/design/pictures';
import { Icon, Row } from '@/patterns';

import { attachmentLimitMessage, MAX_ATTACHMENTS, type SupportPhoto } from '../rules';
import { PhotoThumbnail } from './PhotoThumbnail';
import { type PhotoSource, pickPhoto } from './pickPhoto';

const SOURCES = [
  { source: 'camera', title: 'دوربین', icon: 'camera-outline', spoken: 'گرفتن عکس با دوربین' },
  { source: 'gallery', title: 'گالری', icon: 'image-outline', spoken: 'انتخاب عکس از گالری' },
] as const;

interface PhotoAttachmentsProps {
  photos: SupportPhoto[];
  /** Takes an update, as the photos may change while another one is being prepared. */
  onChange: Dispatch<SetStateAction<SupportPhoto[]>>;
  disabled: boolean;
}

export function PhotoAttachments({ photos, onChange, disabled }: PhotoAttachmentsProps) {
  const { iconSize, space } = useTheme();
  const [picking, setPicking] = useState<PhotoSource | null>(null);
  const [problem, setProblem] = useState('');

  async function add(source: PhotoSource) {
    if (photos.length >= MAX_ATTACHMENTS) return setProblem(attachmentLimitMessage());
    setProblem('');
    setPicking(source);
    await pickPhoto(source).then(
      photo => photo && onChange(last => [...last, photo]),
      error =>
        setProblem(
          error instanceof AttachmentError ? error.message : 'افزودن عکس انجام نشد؛ دوباره تلاش کنید.',
        ),
    );
    setPicking(null);
  }

  function remove(photo: SupportPhoto) {
    setProblem('');
    onChange(last => last.filter(each => each !== photo));
  }

  return (
    <View style={{ gap: space[2] }}>
      <AppText variant="label">
        {toPersianDigits(`پیوست عکس (${photos.length} از ${MAX_ATTACHMENTS})`)}
      </AppText>
      <Row>
        {SOURCES.map(({ source, title, icon, spoken }) => (
          <View key={source} style={styles.cell}>
            <AppButton
              testID={`btn-photo-${source}`}
              variant="secondary"
              title={title}
              accessibilityLabel={spoken}
              icon={color => <Icon name={icon} size={iconSize.md} color={color} />}
              loading={picking === source}
              disabled={disabled || picking !== null}
              onPress={() => void add(source)}
            />
          </View>
        ))}
      </Row>
      {photos.length > 0 && (
        <Row canWrap>
          {photos.map((photo, place) => (
            <PhotoThumbnail
              key={photo.name}
              uri={photo.uri}
              number={place + 1}
              disabled={disabled}
              onRemove={() => remove(photo)}
            />
          ))}
        </Row>
      )}
      {!!problem && <InlineMessage testID="photo-error" tone="danger" text={problem} />}
    </View>
  );
}

const styles = StyleSheet.create({ cell: { flex: 1 } });
