/*
 * Lets the user add photos from the camera or the gallery and shows those added so far, with a way
 * to remove each. It keeps no state: the list, the running pick and the last problem all live in
 * the draft that the parent passes in, and the buttons only call the draft's add and remove.
 */
import { StyleSheet, View } from 'react-native';

import { toPersianDigits } from '@/core/format/digits';
import { AppButton, AppText, InlineMessage, useTheme } from '@/design';
import { Icon, Row } from '@/patterns';

import { MAX_ATTACHMENTS } from '../rules';
import { PhotoThumbnail } from './PhotoThumbnail';
import type { PhotoDraft } from './usePhotos';

/**
 * The constant types keep each source a literal, which add requires.
 */
const SOURCES = [
  { source: 'camera', title: 'دوربین', icon: 'camera-outline', spoken: 'گرفتن عکس با دوربین' },
  { source: 'gallery', title: 'گالری', icon: 'image-outline', spoken: 'انتخاب عکس از گالری' },
] as const;

export function PhotoAttachments({ draft }: { draft: PhotoDraft }) {
  const { iconSize, space } = useTheme();
  const { photos, picking, problem, add, remove } = draft;

  // While one pick runs, both buttons are disabled and only the pressed one shows progress, so two
  // picks can't overlap. At the limit the buttons stay active, and a press brings up the draft's
  // message about it. Photos are keyed by their unique names, because their positions shift when
  // an earlier one is removed.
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
              disabled={picking !== null}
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
