import NetInfo from '@react-native-community/netinfo';

import { appConfig } from '../config';

const ASK_AGAIN_MS = 5_000;

/** Tells at every change whether the phone is online. */
export function watchConnection(setOnline: (isOnline: boolean) => void): () => void {
  let endQuestion = () => {};

  const unsubscribe = NetInfo.addEventListener(({ isConnected, isInternetReachable }) => {
    endQuestion();
    // Until it has been tried, the internet counts as reachable.
    if (isConnected === true && isInternetReachable === false) endQuestion = askPlatform(setOnline);
    else setOnline(isConnected === true);
  });
  return () => {
    endQuestion();
    unsubscribe();
  };
}

/**
 * Android takes the internet for unreachable as soon as Google's servers are. The platform may well answer all the same:
 * from within the country while the lines abroad are cut, or from the developer's own machine. Nobody reports when it
 * comes back, so a silent one is asked again.
 */
function askPlatform(tell: (answers: boolean) => void): () => void {
  let isOver = false;
  let nextTry: ReturnType<typeof setTimeout> | undefined;

  async function ask() {
    const answers = await platformAnswers();
    if (isOver) return;
    tell(answers);
    if (!answers) nextTry = setTimeout(ask, ASK_AGAIN_MS);
  }

  void ask();
  return () => {
    isOver = true;
    clearTimeout(nextTry);
  };
}

function platformAnswers(): Promise<boolean> {
  return fetch(appConfig.apiRoot, { method: 'HEAD' }).then(
    () => true,
    () => false,
  );
}
