import type { Page } from 'playwright-core';

type Box = Pick<DOMRect, 'left' | 'right' | 'top' | 'bottom'>;

interface DrawnText {
  text: string;
  /** The nearest test id. */
  place: string;
  /** Each word has one box for every line that it stands on. */
  words: { word: string; lines: Box[] }[];
  /** What is drawn around it or cuts it off, up to a row that is meant to be moved sideways. */
  frames: Box[];
  /** Where it would end in "…". */
  shortenedTo?: Box;
}

const AMOUNT = /[\d۰-۹][,٬][\d۰-۹]{3}/;
const SLACK = 1.5;

/** Texts in front that run out of their box or off the screen, and amounts that are cut or broken in two. One line each. */
export async function findSpills(page: Page): Promise<string[]> {
  const examples = new Map<string, string>();
  for (const drawn of await page.evaluate(measureTexts)) {
    const trouble = troubleOf(drawn);
    // Of the rows of a list, one stands for all.
    if (trouble) examples.set(`in "${drawn.place.replace(/-[^-]*\d.*/, '')}" ${trouble}`, drawn.text);
  }
  return [...examples].map(([finding, text]) => `${finding}: ${text}`);
}

function troubleOf({ words, frames, shortenedTo }: DrawnText): string | undefined {
  const shown = shortenedTo ? [shortenedTo] : words.flatMap(({ lines }) => lines);
  if (frames.some(frame => shown.some(box => sticksOut(box, frame)))) return 'a text runs out of its box';

  for (const { lines } of words.filter(({ word }) => AMOUNT.test(word))) {
    if (lines.some(({ top }) => top > (lines[0].top + lines[0].bottom) / 2))
      return 'an amount is broken in two';
    if (
      shortenedTo &&
      lines.some(box => sticksOut(box, shortenedTo) || box.top > shortenedTo.bottom - SLACK)
    ) {
      return 'an amount is cut';
    }
  }
  return undefined;
}

function sticksOut(inner: Box, outer: Box): boolean {
  return inner.left < outer.left - SLACK || inner.right > outer.right + SLACK;
}

/** Runs in the page. */
function measureTexts(): DrawnText[] {
  const front = [...document.querySelectorAll('[role="dialog"]')].at(-1) ?? document.body;
  const texts = document.createTreeWalker(front, NodeFilter.SHOW_TEXT);
  const range = document.createRange();
  const drawn: DrawnText[] = [];

  while (texts.nextNode()) {
    const node = texts.currentNode as Text;
    const element = node.parentElement!;
    const isSeen = element.checkVisibility({ opacityProperty: true, visibilityProperty: true });
    // A marquee, known by its button, is meant to be wider than its place.
    const isInMarquee = element.closest(':has(> [aria-label$="حرکت نوار"])');
    if (!isSeen || isInMarquee || element.closest('[aria-hidden="true"], svg, textarea')) continue;

    const frames: Box[] = [];
    let shortenedTo: Box | undefined;
    // What is pinned to a corner, as a badge is, may reach over the colour behind it.
    let isPinned = false;
    for (let holder: Element | null = element; holder; holder = holder.parentElement) {
      const { overflowX, backgroundColor, textOverflow, position } = getComputedStyle(holder);
      if (overflowX === 'auto') break;
      const box: Box = holder.getBoundingClientRect().toJSON();
      if (overflowX !== 'visible' || (!isPinned && backgroundColor !== 'rgba(0, 0, 0, 0)')) frames.push(box);
      isPinned ||= position === 'absolute';
      if (textOverflow === 'ellipsis') shortenedTo ??= box;
    }
    const words = [...node.data.matchAll(/\S+/g)].map(({ index, 0: word }) => {
      range.setStart(node, index);
      range.setEnd(node, index + word.length);
      return { word, lines: [...range.getClientRects()].map((line): Box => line.toJSON()) };
    });
    const place = element.closest('[data-testid]')?.getAttribute('data-testid') ?? '';
    drawn.push({ text: node.data, place, words, frames, shortenedTo });
  }
  return drawn;
}
