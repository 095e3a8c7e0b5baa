import { toLatinDigits, toPersianDigits } from './digits';
import { groupDigits, MISSING } from './money';

export interface FormattedRial {
  status: 'ok' | 'empty' | 'invalid';
  /** The number with its sign, in full or scaled. */
  value: string;
  /** The scale and the currency; "" if the number is in full. */
  unit: string;
  text: string;
  fullText: string;
  /** The whole amount as a sign and ASCII digits. */
  raw: string;
  isApproximate: boolean;
  error?: string;
}

export interface AmountView {
  value: string;
  unit: string;
  full: string;
  compact: boolean;
}

interface RialOptions {
  mode?: 'auto' | 'full';
  maximumFractionDigits?: number;
  digits?: 'fa' | 'en';
}

type RialInput = number | bigint | string | null | undefined;

const CURRENCY = 'ریال';
const SCALING_FROM = 100_000_000n;

/** In ascending order. A number that is rounded up to a thousand gets the next scale. */
const SCALES = [
  { size: 1_000_000n, unit: 'میلیون ریال' },
  { size: 1_000_000_000n, unit: 'میلیارد ریال' },
  { size: 1_000_000_000_000n, unit: 'هزار میلیارد ریال' },
];

const NOTATIONS = {
  fa: { separator: '٬', decimalMark: '٫', write: toPersianDigits },
  en: { separator: ',', decimalMark: '.', write: String },
};

/** Formats whole Rial exactly, however large the amount. If the number had to be rounded, the text begins with "≈ ". */
export function formatRial(input: RialInput, options: RialOptions = {}): FormattedRial {
  const { mode = 'auto', maximumFractionDigits = 2, digits = 'fa' } = options;
  if (![0, 1, 2].includes(maximumFractionDigits)) {
    throw new RangeError('maximumFractionDigits must be an integer from 0 to 2.');
  }

  const amount = readAmount(input);
  if (typeof amount !== 'bigint') return withoutAmount(amount.error);

  const notation = NOTATIONS[digits];
  const group = (value: bigint) => notation.write(groupDigits(String(value), notation.separator));
  const sign = amount < 0n ? '-' : '';
  const magnitude = amount < 0n ? -amount : amount;
  const full = sign + group(magnitude);
  const fullText = `${full} ${CURRENCY}`;
  const common = { status: 'ok', fullText, raw: sign + String(magnitude) } as const;
  if (mode === 'full' || magnitude < SCALING_FROM) {
    return { ...common, value: full, unit: '', text: fullText, isApproximate: false };
  }

  const { whole, fraction, unit, isExact } = scale(magnitude, maximumFractionDigits);
  const decimals = fraction && notation.decimalMark + notation.write(fraction);
  const value = sign + group(whole) + decimals;
  return { ...common, value, unit, text: `${isExact ? '' : '≈ '}${value} ${unit}`, isApproximate: !isExact };
}

/** The number and the unit of a KPI. Averages may have fractions of a Rial, so they are rounded first. */
export function moneyKpi(amount: RialInput): { value: string; unit: string } {
  const whole = Number.isFinite(amount)
    ? Math.sign(amount as number) * Math.round(Math.abs(amount as number))
    : amount;
  const { value, unit, isApproximate } = formatRial(whole);
  return { value: isApproximate ? `≈ ${value}` : value, unit: unit || CURRENCY };
}

/** Reads an amount that the server sent as a number or as text; null if it isn't an amount. */
export function amountViewOf(input: unknown): AmountView | null {
  const number = typeof input === 'string' ? parseAmountText(input) : input;
  if (typeof number !== 'number' || !Number.isFinite(number)) return null;
  const { status, value, unit, fullText, isApproximate } = formatRial(Math.round(number));
  if (status !== 'ok') return null;
  return {
    value: isApproximate ? `≈ ${value}` : value,
    unit: unit || CURRENCY,
    full: fullText,
    compact: unit !== '',
  };
}

function parseAmountText(text: string): number | null {
  const plain = toLatinDigits(text)
    .replace(/[,٬،\s]/g, '')
    .replace(/−/g, '-');
  return /^-?\d+(\.\d+)?$/.test(plain) ? Number(plain) : null;
}

function readAmount(input: RialInput): bigint | { error?: string } {
  if (input == null) return {};
  if (typeof input === 'bigint') return input;
  if (typeof input === 'number') {
    return Number.isSafeInteger(input)
      ? BigInt(input)
      : { error: 'مبلغ باید عدد صحیح و در محدودهٔ امن باشد.' };
  }
  if (typeof input !== 'string') return { error: 'نوع مبلغ پشتیبانی نمی‌شود.' };

  const plain = toLatinDigits(input).replace(/[,٬،\s\u200c\u200e\u200f]/g, '');
  if (plain === '') return {};
  return /^-?\d+$/.test(plain) ? BigInt(plain) : { error: 'فقط عدد صحیح ریال پذیرفته می‌شود.' };
}

function withoutAmount(error?: string): FormattedRial {
  const blank = { value: MISSING, unit: '', text: MISSING, fullText: MISSING, raw: '', isApproximate: false };
  return error === undefined ? { status: 'empty', ...blank } : { status: 'invalid', ...blank, error };
}

function scale(magnitude: bigint, fractionDigits: number) {
  const precision = [1n, 10n, 100n][fractionDigits];
  const roundTo = (size: bigint) => (2n * magnitude * precision + size) / (2n * size);
  const fits = SCALES.filter(({ size }) => magnitude >= size);
  let index = fits.length - 1;
  while (index < SCALES.length - 1 && roundTo(SCALES[index].size) >= 1000n * precision) index += 1;

  const { size, unit } = SCALES[index];
  const scaled = roundTo(size);
  return {
    unit,
    whole: scaled / precision,
    fraction:
      fractionDigits === 0
        ? ''
        : String(scaled % precision)
            .padStart(fractionDigits, '0')
            .replace(/0+$/, ''),
    isExact: scaled * size === magnitude * precision,
  };
}
