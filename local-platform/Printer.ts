/*
 * Builds an HTML page from the sheets of a report and keeps it in memory under a random path, from
 * which `find` later serves it. Pages stay as long as the instance does.
 */
import { randomUUID } from 'node:crypto';

import { toPersianDigits } from '@/core/format/digits';
import type { DevFixturePrint, DevFixtureSheet } from '@/core/server/devFixtures';

import type { Reply } from './http';

const STYLE = `
  body { font-family: Vazirmatn, Tahoma, sans-serif; }
  section + section { break-before: page; }
  table { width: 100%; border-collapse: collapse; }
  td { padding: 4px 8px; border: 1px solid #999; }
  tr:first-child { font-weight: bold; }`;

/** Keeps the printed reports. The system's browser opens them without a token, so their paths can't be guessed. */
export class Printer {
  private readonly pages = new Map<string, string>();

  /** Returns the path at which the page can be opened. */
  print({ sheets }: DevFixturePrint): string {
    const path = `/printed/${randomUUID()}`;
    const head = `<meta name="viewport" content="width=device-width"><style>${STYLE}</style>`;
    // The first sheet names the whole page, so a print needs at least one; with none, this throws
    // before anything is stored.
    const title = tag('title', sheets[0].title);
    this.pages.set(
      path,
      `<!doctype html><html lang="fa" dir="rtl">${head}${title}${sheets.map(sheetOf).join('')}`,
    );
    return path;
  }

  find(path: string): Reply | undefined {
    const body = this.pages.get(path);
    return body ? { status: 200, headers: { 'Content-Type': 'text/html; charset=utf-8' }, body } : undefined;
  }
}

function sheetOf({ title, notes, table }: DevFixtureSheet): string {
  // An empty note leaves no paragraph behind.
  const paragraphs = notes.map(note => (note ? tag('p', note) : ''));
  const rows = table.map(cells => `<tr>${cells.map(cell => tag('td', cell)).join('')}</tr>`);
  return `<section>${tag('h2', title)}${paragraphs.join('')}<table>${rows.join('')}</table></section>`;
}

function tag(name: string, text: string | number): string {
  // "&" has to be replaced before "<": in the other order, "a<b" would become "a&amp;lt;b" and
  // show the entity as text.
  return `<${name}>${toPersianDigits(text).replace(/&/g, '&amp;').replace(/</g, '&lt;')}</${name}>`;
}
