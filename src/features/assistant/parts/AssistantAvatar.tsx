/*
 * Draws the assistant's picture, whole and undistorted, in a square of 36 unless another size is
 * given, with a spoken label.
 */
import { Image } from 'expo-image';

export const AVATAR_SIZE = 36;

export function AssistantAvatar({ size = AVATAR_SIZE }: { size?: number }) {
  return (
    <Image
      accessible
      accessibilityLabel="دستیار هوشمند بازار"
      source={require('@assets/images/assistant.png')}
      contentFit="contain"
      style={{ width: size, height: size }}
    />
  );
}
