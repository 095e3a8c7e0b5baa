/*
 * Shows a brand's picture from the server and falls back to the brand's name when there is no
 * source or the picture fails to load.
 */
import { Image } from 'expo-image';
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { useServerImage } from '@/core/server/serverImages';
import { AppText } from '@/design';

interface BrandLogoProps {
  path: string | null;
  title: string;
}

/** A brand's logo, or its name if there is no picture. */
export function BrandLogo({ path, title }: BrandLogoProps) {
  const source = useServerImage(path);
  // Holds the path that failed and not just a flag: given another path, the comparison below no
  // longer matches and the new picture is tried without a reset.
  const [failedPath, setFailedPath] = useState<string | null>(null);

  if (!source || path === failedPath) {
    return (
      <AppText variant="label" tone="secondary" numberOfLines={1}>
        {title}
      </AppText>
    );
  }
  return (
    <Image
      source={source}
      contentFit="contain"
      accessible
      accessibilityLabel={title}
      onError={() => setFailedPath(path)}
      style={styles.logo}
    />
  );
}

const styles = StyleSheet.create({ logo: { width: 124, height: 52 } });
