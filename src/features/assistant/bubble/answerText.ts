/**
 * Turns the plain text of an answer into pieces that can be drawn. `splitAnswer` cuts the whole
 * text into texts and tables, `parseMarkdownLines` sorts the lines of a text into kinds, and
 * `inlineParts` finds the bold stretches within a line. The functions are pure and keep the order
 * of their input. Anything that isn't recognised stays as ordinary text.
 */
export interface TableBlock {
  kind: 'table';
  title: string;
  header: string[];
  rows: string[][];
  total: string[] | null;
  notes: string[];
}

type AnswerBlock = { kind: 'text'; text: string } | TableBlock;

const TITLE_MARK = '📊 ';
/**
 * The spaces belong to the mark, so `a|b` isn't a row of cells.
 */
const CELL_BAR = ' | ';

const cellsOf = (line: string) => line.split(CELL_BAR).map(cell => cell.trim());

/** Splits an answer into texts and tables. A table is a marked title, a header and all lines up to a blank one. */
export function splitAnswer(text: string): AnswerBlock[] {
  const lines = text.split('\n');
  const blocks: AnswerBlock[] = [];
  // The first line that no block has taken yet. Lines before it belong to a finished block.
  let plainFrom = 0;

  function endText(before: number) {
    // Nothing is added for blank lines, such as those between two tables.
    const plain = lines.slice(plainFrom, before).join('\n').trim();
    if (plain) blocks.push({ kind: 'text', text: plain });
  }

  for (let at = 0; at < lines.length; at += 1) {
    // `at < plainFrom` skips the lines a table has already taken, since the loop itself only moves
    // on by one. The `?.` covers a title on the last line, which stays text.
    if (at < plainFrom || !lines[at].startsWith(TITLE_MARK) || !lines[at + 1]?.includes(CELL_BAR)) continue;
    endText(at);
    plainFrom = at + 2;
    while (lines[plainFrom]?.trim() && !lines[plainFrom].startsWith(TITLE_MARK)) plainFrom += 1;
    blocks.push(tableOf(lines.slice(at, plainFrom)));
  }
  endText(lines.length);
  return blocks;
}

function tableOf([title, header, ...body]: string[]): TableBlock {
  const rows = body.filter(line => line.includes(CELL_BAR)).map(cellsOf);
  // A row is a total if its first cell ends with a colon. The check runs on trimmed cells, so a
  // space after the colon doesn't matter.
  const isTotal = ([first]: string[]) => first.endsWith(':');
  return {
    kind: 'table',
    title: title.slice(TITLE_MARK.length).replace(/:\s*$/, '').trim(),
    header: cellsOf(header),
    rows: rows.filter(row => !isTotal(row)),
    total: rows.findLast(isTotal) ?? null,
    notes: body.filter(line => !line.includes(CELL_BAR)).map(line => line.trim()),
  };
}

export type MarkdownLine =
  | { kind: 'break' }
  | { kind: 'heading' | 'bullet' | 'paragraph'; text: string }
  | { kind: 'number'; marker: string; text: string };

export function parseMarkdownLines(text: string): MarkdownLine[] {
  return text.split('\n').map(line => markdownLineOf(line.trim()));
}

function markdownLineOf(line: string): MarkdownLine {
  if (line === '') return { kind: 'break' };
  const heading = /^#{1,6}\s+(.*)/.exec(line);
  if (heading) return { kind: 'heading', text: heading[1] };
  // The space after the mark is required: otherwise a line starting with bold text would become a
  // bullet.
  const bullet = /^[-*•]\s+(.*)/.exec(line);
  if (bullet) return { kind: 'bullet', text: bullet[1] };
  // The marker keeps its digits as written, Latin or Persian. `1.5 kg` stays a paragraph because
  // no space follows the point.
  const item = /^([0-9۰-۹]+)[.)]\s+(.*)/.exec(line);
  return item ? { kind: 'number', marker: item[1], text: item[2] } : { kind: 'paragraph', text: line };
}

interface InlinePart {
  bold: boolean;
  text: string;
}

/** Within a line, only bold is supported. */
export function inlineParts(text: string): InlinePart[] {
  // Splitting by a pattern with a group puts the captured texts at the odd places: `**a** b` gives
  // an empty string, `a` and ` b`. The filter runs after `map`, since removing the empty string
  // earlier would shift the places.
  return text
    .split(/\*\*(.+?)\*\*/)
    .map((piece, place) => ({ bold: place % 2 === 1, text: piece }))
    .filter(part => part.text !== '');
}

/** True if the service stopped the answer on purpose. This is shown as a warning, not as an error. */
export function isGuardMessage(text: string | undefined): boolean {
  return !!text?.startsWith('پاسخ متوقف شد');
}
