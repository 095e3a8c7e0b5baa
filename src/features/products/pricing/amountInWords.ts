import { formatMoney } from '@/core/money';

const UNITS = ['', 'یک', 'دو', 'سه', 'چهار', 'پنج', 'شش', 'هفت', 'هشت', 'نه'];
const TEENS = ['ده', 'یازده', 'دوازده', 'سیزده', 'چهارده', 'پانزده', 'شانزده', 'هفده', 'هجده', 'نوزده'];
const TENS = ['', '', 'بیست', 'سی', 'چهل', 'پنجاه', 'شصت', 'هفتاد', 'هشتاد', 'نود'];
const HUNDREDS = ['', 'صد', 'دویست', 'سیصد', 'چهارصد', 'پانصد', 'ششصد', 'هفتصد', 'هشتصد', 'نهصد'];
/** By group of three digits, from the right. */
const SCALES = ['', 'هزار', 'میلیون', 'میلیارد', 'هزار میلیارد', 'میلیون میلیارد'];
const LARGEST = 10 ** (SCALES.length * 3);

/** A Rial amount as it is read aloud, so that a nought too many is heard. */
export function amountInWords(amount: number | null | undefined): string {
  if (amount == null || !Number.isFinite(amount)) return '';
  const whole = Math.round(Math.abs(amount));
  if (whole === 0) return 'صفر ریال';
  // Past the scales that have a name, the digits say more than words.
  if (whole >= LARGEST) return `${formatMoney(amount)} ریال`;
  return `${amount < 0 ? 'منفی ' : ''}${wholeInWords(whole)} ریال`;
}

function wholeInWords(whole: number): string {
  const texts: string[] = [];
  for (let rest = whole, scale = 0; rest > 0; rest = Math.floor(rest / 1000), scale += 1) {
    const group = rest % 1000;
    if (group > 0) texts.unshift(scaledGroup(group, scale));
  }
  return texts.join(' و ');
}

function scaledGroup(group: number, scale: number): string {
  if (scale === 0) return groupInWords(group);
  return scale === 1 && group === 1 ? SCALES[scale] : `${groupInWords(group)} ${SCALES[scale]}`;
}

function groupInWords(group: number): string {
  const hundreds = HUNDREDS[Math.floor(group / 100)];
  const rest = group % 100;
  const words =
    rest >= 10 && rest < 20 ? [TEENS[rest - 10]] : [TENS[Math.floor(rest / 10)], UNITS[rest % 10]];
  return [hundreds, ...words].filter(Boolean).join(' و ');
}
