import type { Page, Request } from 'playwright-core';

const LOADING = '[role="progressbar"]:not([aria-valuenow]):visible';
/** A modal only becomes a dialog once it has faded in. */
const FADING = 'body:not(:has([role="dialog"])) [aria-modal]';
/** A screen's code is fetched at the first visit, and its place stays blank a moment longer than that takes. */
const BLANK = 'body:not(:has([data-testid^="screen-"]:not([aria-hidden="true"] *)))';

/** Gives the function that waits until no call is under way and nothing is loading, fading or blank. */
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

/** By default as many as it takes what measures itself to settle. */
export function passFrames(page: Page, count = 4): Promise<void> {
  return page.evaluate(async frames => {
    for (let frame = 0; frame < frames; frame += 1) await new Promise(requestAnimationFrame);
  }, count);
}
