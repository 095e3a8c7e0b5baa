import type { Page, Request } from 'playwright-core';

const LOADING = '[role="progressbar"]:not([aria-valuenow]):visible';
/** A modal gets the role "dialog" only after it has faded in. */
const FADING = 'body:not(:has([role="dialog"])) [aria-modal]';
/** A screen's code is loaded at the first visit. Until shortly after that, its place is blank. */
const BLANK = 'body:not(:has([data-testid^="screen-"]:not([aria-hidden="true"] *)))';

/** Returns a function that waits until no request is under way and nothing is loading, fading or blank. */
export function watchRest(page: Page): () => Promise<void> {
  const unsettled = page.locator(`${LOADING}, ${FADING}, ${BLANK}`);
  const callsUnderWay = new Set<Request>();
  page.on('request', request => callsUnderWay.add(request));
  page.on('requestfinished', request => callsUnderWay.delete(request));
  page.on('requestfailed', request => callsUnderWay.delete(request));

  return async () => {
    do {
      await unsettled.first().waitFor({ state: 'detached' });
      await passFrames(page);
    } while (callsUnderWay.size > 0 || (await unsettled.count()) > 0);
  };
}

/** The default is enough for components that measure themselves and then render again. */
export function passFrames(page: Page, count = 4): Promise<void> {
  return page.evaluate(async frames => {
    for (let frame = 0; frame < frames; frame += 1) await new Promise(requestAnimationFrame);
  }, count);
}
