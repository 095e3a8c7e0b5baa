import { type Href, useNavigation, useRouter } from 'expo-router';

interface Moves {
  push: (href: Href) => void;
  /** Where there is nothing to go back to, the fallback takes the screen's place. */
  goBack: (fallback: Href) => void;
}

/**
 * The ways from one screen to another, open only while the screen is in front: the second tap of a double tap, or an
 * answer that comes after the user has left, moves nobody.
 */
export function useMoves(): Moves {
  const router = useRouter();
  const navigation = useNavigation();

  return {
    push(href) {
      if (navigation.isFocused()) router.push(href);
    },
    goBack(fallback) {
      if (!navigation.isFocused()) return;
      if (router.canGoBack()) router.back();
      else router.replace(fallback);
    },
  };
}
