/** For a count line: "3 انبار", or while a filter hides some, "2 از 3 انبار". */
export function shownOf(
  shown: number,
  all: number,
  noun: string,
  write: (count: number) => string = String,
): string {
  return shown < all ? `${write(shown)} از ${write(all)} ${noun}` : `${write(all)} ${noun}`;
}
