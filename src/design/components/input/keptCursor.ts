export interface TypedText {
  text: string;
  cursor: number;
}

const SEPARATOR = /[٬,\s]/;

/** The cursor's place after a field has formatted the typed text: behind the same characters, without separators. */
export function keptCursor({ text, cursor }: TypedText, shown: string): number {
  if (cursor >= text.length) return shown.length;
  let left = [...text.slice(0, cursor)].filter(letter => !SEPARATOR.test(letter)).length;
  let place = 0;
  while (left > 0 && place < shown.length) {
    if (!SEPARATOR.test(shown[place])) left -= 1;
    place += 1;
  }
  return place;
}
