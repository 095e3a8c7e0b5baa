import { groupDigits, rialText } from '@/core/format/money';

const UNITS = ['', 'یک', 'دو', 'سه', 'چهار', 'پنج', 'شش', 'هفت', 'هشت', 'نه'];
const TEENS = ['ده', 'یازده', 'دوازده', 'سیزده', 'چهارده', 'پانزده', 'شانزده', 'هفده', 'هجده', 'نوزده'];
const TENS = ['', '', 'بیست', 'سی', 'چهل', 'پنجاه', 'شصت', 'هفتاد', 'هشتاد', 'نود'];
const HUNDREDS = ['', 'صد', 'دویست', 'سیصد', 'چهارصد', 'پانصد', 'ششصد', 'هفتصد', 'هشتصد', 'نهصد'];
/** The scale of each group of three digits, from the right. */
const SCALES = ['', 'هزار', 'میلیون', 'میلیارد', 'هزار میلیارد', 'میلیون میلیارد'];
const LARGEST = 10 ** (SCALES.length * 3);

/** A Rial amount in words, so that the user notices a zero too many. */
export function amountInWords(amount: number | null | undefined): string {
  if (amount == null || !Number.isFinite(amount)) return '';
  const whole = Math.round(Math.abs(amount));
  if (whole === 0) return 'صفر ریال';
  // There are no words for larger scales, so the digits are shown.
  if (whole >= LARGEST) return rialText(amount);
  return `${amount < 0 ? 'منفی ' : ''}${wholeInWords(whole)} ریال`;
}

/** Uses the same groups of digits as the shown figure, so that both always agree. */
function wholeInWords(whole: number): string {
  const groups = groupDigits(String(whole), ' ').split(' ').map(Number);
  return groups
    .map((group, place) => scaledGroup(group, groups.length - 1 - place))
    .filter(Boolean)
    .join(' و ');
}

function scaledGroup(group: number, scale: number): string {
  if (group === 0 || scale === 0) return groupInWords(group);
  return scale === 1 && group === 1 ? SCALES[scale] : `${groupInWords(group)} ${SCALES[scale]}`;
}

function groupInWords(group: number): string {
  const hundreds = HUNDREDS[Math.floor(group / 100)];
  const rest = group % 100;
  const words =
    rest >= 10 && rest < 20 ? [TEENS[rest - 10]] : [TENS[Math.floor(rest / 10)], UNITS[rest % 10]];
  return [hundreds, ...words].filter(Boolean).join(' و ');
}
