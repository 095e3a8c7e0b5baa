import NetInfo from '@react-native-community/netinfo';

import { appConfig } from '../config';

const ASK_AGAIN_MS = 5_000;

/** Reports at every change whether the phone is online. */
export function watchConnection(setOnline: (isOnline: boolean) => void): () => void {
  let endQuestion = () => {};

  const unsubscribe = NetInfo.addEventListener(({ isConnected, isInternetReachable }) => {
    endQuestion();
    // `isInternetReachable` is null until it has been tested. Until then, the phone counts as online.
    if (isConnected === true && isInternetReachable === false) endQuestion = askPlatform(setOnline);
    else setOnline(isConnected === true);
  });
  return () => {
    endQuestion();
    unsubscribe();
  };
}

/**
 * Android reports no internet as soon as it can't reach Google's servers. The platform may still answer: from inside
 * the country while connections abroad are cut, or from the developer's own machine. No event tells when it is back, so
 * it is asked again until it answers.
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
