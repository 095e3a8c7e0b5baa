import type { Page } from 'playwright-core';

import { toPersianDigits } from '@/core/format/digits';

import { GROUPED_CODES } from '../../local-platform/extremes';

type Box = Pick<DOMRect, 'left' | 'right' | 'top' | 'bottom'>;

interface Word {
  word: string;
  index: number;
  /** One box for each line that the word is on. */
  lines: Box[];
}

interface DrawnText {
  text: string;
  /** The nearest test id. */
  place: string;
  words: Word[];
  /** The same, but also split at dashes, and without punctuation. */
  groups: Word[];
  /** The boxes around the text that have a colour or cut it off, up to a row that scrolls sideways. */
  frames: Box[];
  /** The box that would cut the text off with "…". */
  shortenedTo?: Box;
}

const AMOUNT = /[\d۰-۹][,٬][\d۰-۹]{3}/;
const CODE = new RegExp(GROUPED_CODES.flatMap(code => [code, toPersianDigits(code)]).join('|'), 'g');
const SLACK = 1.5;

/**
 * Returns a line for each visible text that reaches out of its box or the screen, for each amount that is cut off or
 * wrapped, and for each code whose groups have changed places.
 */
export async function findSpills(page: Page): Promise<string[]> {
  const examples = new Map<string, string>();
  for (const drawn of await page.evaluate(measureTexts)) {
    const trouble = troubleOf(drawn);
    // One example is enough for all rows of a list.
    if (trouble) examples.set(`in "${drawn.place.replace(/-[^-]*\d.*/, '')}" ${trouble}`, drawn.text);
  }
  return [...examples].map(([finding, text]) => `${finding}: ${text}`);
}

function troubleOf({ text, words, groups, frames, shortenedTo }: DrawnText): string | undefined {
  const shown = shortenedTo ? [shortenedTo] : words.flatMap(({ lines }) => lines);
  if (frames.some(frame => shown.some(box => sticksOut(box, frame)))) return 'a text runs out of its box';

  for (const { index: start, 0: code } of text.matchAll(CODE)) {
    const boxes = groups
      .filter(({ index }) => index >= start && index < start + code.length)
      .flatMap(({ lines }) => lines);
    if (boxes.some((box, place) => place > 0 && isLeftOf(box, boxes[place - 1])))
      return 'the groups of a code have changed places';
  }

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

/** False if `box` is on a later line. */
function isLeftOf(box: Box, other: Box): boolean {
  return box.left < other.left && box.top < other.bottom - SLACK;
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
    // A marquee, recognised by its button, may be wider than its place.
    const isInMarquee = element.closest(':has(> [aria-label$="حرکت نوار"])');
    if (!isSeen || isInMarquee || element.closest('[aria-hidden="true"], svg, textarea')) continue;

    const frames: Box[] = [];
    let shortenedTo: Box | undefined;
    // An element pinned to a corner, such as a badge, may reach beyond the coloured box behind it.
    let isPinned = false;
    for (let holder: Element | null = element; holder; holder = holder.parentElement) {
      const { overflowX, backgroundColor, textOverflow, position } = getComputedStyle(holder);
      if (overflowX === 'auto') break;
      const box: Box = holder.getBoundingClientRect().toJSON();
      if (overflowX !== 'visible' || (!isPinned && backgroundColor !== 'rgba(0, 0, 0, 0)')) frames.push(box);
      isPinned ||= position === 'absolute';
      if (textOverflow === 'ellipsis') shortenedTo ??= box;
    }
    const [words, groups] = [/\S+/g, /[\p{L}\p{N}]+/gu].map(parts =>
      [...node.data.matchAll(parts)].map(({ index, 0: word }) => {
        range.setStart(node, index);
        range.setEnd(node, index + word.length);
        return { word, index, lines: [...range.getClientRects()].map((line): Box => line.toJSON()) };
      }),
    );
    const place = element.closest('[data-testid]')?.getAttribute('data-testid') ?? '';
    drawn.push({ text: node.data, place, words, groups, frames, shortenedTo });
  }
  return drawn;
}
