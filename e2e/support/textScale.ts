import type { Page } from 'playwright-core';

/** A page loaded after this has texts that grow as a phone's do, which a browser's never would. */
export async function allowTextScale(page: Page): Promise<void> {
  await page.route(/\.(js|bundle)\b/, async route => {
    const response = await route.fetch();
    const script = (await response.text()).replace(/fontScale:\s*1\b/g, 'fontScale:globalThis.textScale??1');
    await route.fulfill({ response, body: script });
  });
  await page.addInitScript(scaleTexts);
}

/** The app learns of it with the next change of the window's size. */
export async function setTextScale(page: Page, scale: number): Promise<void> {
  await page.evaluate(to => {
    Object.assign(globalThis, { textScale: to });
    document.documentElement.style.setProperty('--text-scale', String(to));
  }, scale);
}

/** Runs in the page, before the app. Icons keep their size. */
function scaleTexts(): void {
  const PIXELS = /(font-size|line-height): *([\d.]+px)/g;
  const SCALED = '$1: calc($2 * var(--text-scale, 1))';

  const { insertRule } = CSSStyleSheet.prototype;
  CSSStyleSheet.prototype.insertRule = function (rule, index) {
    return insertRule.call(this, rule.replace(PIXELS, SCALED), index);
  };
  new MutationObserver(() => {
    for (const { style } of document.querySelectorAll<HTMLElement>('[style*="px"]')) {
      const scaled = style.cssText.replace(PIXELS, SCALED);
      if (scaled !== style.cssText && !style.fontFamily.includes('material')) style.cssText = scaled;
    }
  }).observe(document, { subtree: true, childList: true, attributeFilter: ['style'] });
}
