/** What a screen reader says for an element that is read as a whole. Missing texts are left out. */
export function spokenTexts(...texts: (string | undefined)[]): string {
  return texts.filter(Boolean).join('، ');
}
