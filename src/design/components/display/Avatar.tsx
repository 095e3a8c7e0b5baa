/*
 * Shows a person's picture in a circle, or the initials if there is no picture or it failed to
 * load. A load error stores the key of that picture, which brings the initials back on the next
 * render.
 */
import { Image, type ImageSource } from 'expo-image';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppText } from '../../theme/AppText';
import { useTheme } from '../../theme/ThemeProvider';

interface AvatarProps {
  initials: string;
  source?: ImageSource | null;
  size?: number;
  testID?: string;
}

export function Avatar({ initials, source, size = 36, testID }: AvatarProps) {
  const { color, radius } = useTheme();
  // Remembers which picture failed, so that a new address or token gets a new try.
  const [failedPicture, setFailedPicture] = useState<string | null>(null);
  // Null without a source. The error handler stores this same key, so a late comparison is by
  // content and not by object.
  const picture = source ? pictureKey(source) : null;

  return (
    <View
      testID={testID}
      style={[
        styles.circle,
        {
          width: size,
          height: size,
          borderRadius: radius.full,
          borderColor: color.borderSubtle,
          backgroundColor: color.accentSubtle,
        },
      ]}
    >
      {picture && picture !== failedPicture ? (
        <Image
          source={source}
          contentFit="cover"
          accessible={false}
          accessibilityLabel=""
          onError={() => setFailedPicture(picture)}
          style={styles.picture}
        />
      ) : (
        <AppText variant="label" numberOfLines={1} style={{ color: color.accentDefault }}>
          {initials}
        </AppText>
      )}
    </View>
  );
}

/**
 * Builds a text from the address and the headers. A parent that creates an equal source object on
 * each render gets the same key, so a failed picture isn't requested over and over; a changed
 * header gives a different key.
 */
function pictureKey({ uri, headers }: ImageSource): string {
  return JSON.stringify([uri, headers]);
}

const styles = StyleSheet.create({
  circle: {
    borderWidth: 1,
    overflow: 'hidden',
    alignItems: 'center',
    justifyContent: 'center',
    flexShrink: 0,
  },
  picture: { width: '100%', height: '100%' },
});
