import { type Href, useNavigation, useRouter } from 'expo-router';

interface Moves {
  push: (href: Href) => void;
  replace: (href: Href) => void;
  /** Goes back to a screen below this one, such as a tab. If there is none, the new screen replaces this one. */
  returnTo: (href: Href) => void;
  /** If there is no screen to go back to, the fallback replaces this one. */
  goBack: (fallback: Href) => void;
}

/**
 * Navigation that only works while the screen is in front: the second tap of a double tap has no effect, nor has an
 * answer that arrives after the user has left.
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
