/** What a screen reader says of an element that is read as a whole: those of its texts that are there. */
export function spokenTexts(...texts: (string | undefined)[]): string {
  return texts.filter(Boolean).join('، ');
}
