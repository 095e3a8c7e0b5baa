import type { Page } from 'playwright-core';

/** Makes pages that load after this enlarge their texts like a phone does, which browsers can't do. */
export async function allowTextScale(page: Page): Promise<void> {
  await page.route(/\.(js|bundle)\b/, async route => {
    const response = await route.fetch();
    const script = (await response.text()).replace(/fontScale:\s*1\b/g, 'fontScale:globalThis.textScale??1');
    await route.fulfill({ response, body: script });
  });
  await page.addInitScript(scaleTexts);
}

/** The app notices the new scale only when the window's size changes. */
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
