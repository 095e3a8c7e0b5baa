import { type Href, useNavigation, useRouter } from 'expo-router';

interface Moves {
  push: (href: Href) => void;
  /** The new screen takes this one's place. */
  replace: (href: Href) => void;
  /** To a screen that lies below, such as a tab; where none does, it takes this one's place. */
  returnTo: (href: Href) => void;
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

  const whileInFront = (move: (href: Href) => void) => (href: Href) => {
    if (navigation.isFocused()) move(href);
  };
  return {
    push: whileInFront(href => router.push(href)),
    replace: whileInFront(href => router.replace(href)),
    returnTo: whileInFront(href => router.dismissTo(href)),
    goBack: whileInFront(fallback => (router.canGoBack() ? router.back() : router.replace(fallback))),
  };
}
