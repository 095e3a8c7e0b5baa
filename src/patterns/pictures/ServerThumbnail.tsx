import { Image } from 'expo-image';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useServerImage } from '@/core/server/serverImages';
import { type Theme, useTheme } from '@/design';

import { NoImage } from './NoImage';

interface ServerThumbnailProps {
  /** A path of the platform's image store, or a full web address. */
  path: string | null | undefined;
  size?: number;
  radius?: keyof Theme['radius'];
}

/** A picture from the server in a square. If there is none, or it can't be loaded, `NoImage` takes its place. */
export function ServerThumbnail({ path, size = 56, radius = 'lg' }: ServerThumbnailProps) {
  const theme = useTheme();
  const source = useServerImage(path);
  const [failedPath, setFailedPath] = useState<string | null>(null);

  return (
    <View
      testID="server-thumbnail"
      style={[
        styles.frame,
        {
          width: size,
          height: size,
          borderRadius: theme.radius[radius],
          backgroundColor: theme.color.bgSurfaceSunken,
        },
      ]}
    >
      {source && path && path !== failedPath ? (
        <Image
          source={source}
          contentFit="contain"
          recyclingKey={path}
          accessibilityLabel="تصویر کالا"
          onError={() => setFailedPath(path)}
          style={styles.picture}
        />
      ) : (
        <NoImage />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { flexShrink: 0, alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  picture: { width: '100%', height: '100%' },
});
