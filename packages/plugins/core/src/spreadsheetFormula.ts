const FORMULA_START = /^(?:\s*[=+\-@]|[\t\r])/;
const PLAIN_NUMBER = /^[+-]?(?:\d+(?:\.\d*)?|\.\d+)(?:e[+-]?\d+)?$/i;
/** Digits of any script, with currency signs, separators, percent signs and no-break spaces. */
const WRITTEN_AMOUNT = /^[+-]?[\p{Nd}\p{Sc}.,%\u00A0\u202F\u066A-\u066C]+$/u;
const DIGIT = /\p{Nd}/u;

/** Whether a spreadsheet would run the text as a formula, instead of showing it. */
export function isSpreadsheetFormula(text: string): boolean {
  if (!FORMULA_START.test(text)) return false;
  const trimmed = text.trim();
  const isSign = trimmed === '-' || trimmed === '+';
  const isAmount = WRITTEN_AMOUNT.test(trimmed) && DIGIT.test(trimmed);
  return !isSign && !isAmount && !PLAIN_NUMBER.test(trimmed);
}
