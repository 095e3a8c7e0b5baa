import { parseServerDay, toServerDate } from '@/core/format/dates';
import { customers, suppliers } from '@/features/sampleBusiness/businesses';
import { pickBy, wholeBy } from '@/features/sampleBusiness/chance';
import { serverDay } from '@/features/sampleBusiness/days';
import { fiscalYears, type SampleFiscalYear } from '@/features/sampleBusiness/fiscalYears';
import { goods, type SampleGood } from '@/features/sampleBusiness/goods';
import { sampleId } from '@/features/sampleBusiness/ids';
import { type StockMove, stockMoves } from '@/features/sampleBusiness/living/stockBook';

interface Movement {
  type: string;
  /** Positive if the goods came in, negative if they left. */
  qty: number;
  at: string;
  partyName: string;
  factorId: string;
}

const FIRST_BATCH = 280_000;

const CAUSES: Record<StockMove['cause'], string> = {
  sale: 'فروش',
  transfer: 'انتقال بین انباری',
  receipt: 'رسید خرید',
  count: 'اصلاح مغایرت',
};

/** The fields of a good that the cardex and the inventory share. Each good has one purchase batch. */
export function itemOf(good: SampleGood) {
  const number = goods.indexOf(good);
  return {
    ownerMarketSourceBaseItemId: good.ownerMarketSourceBaseItemId,
    purchaseOwnerMarketSourceBaseItemId: sampleId('other', FIRST_BATCH + number),
    partNumber: good.partNumber,
    oemPartNumber: good.oemPartNumber,
    baseItemName: good.name,
    sourceName: good.brand.title,
    sellerName: pickBy(number, suppliers).businessName,
  };
}

/** A time in the year. `share` runs from 0, the first day, to 1, the last day or (in the current year) today. */
function momentIn(
  { startFiscalDate, finishFiscalDate, defaultFiscalYear }: SampleFiscalYear,
  share: number,
): string {
  const [start, end] = [startFiscalDate, defaultFiscalYear ? serverDay(0) : finishFiscalDate].map(day =>
    Number(parseServerDay(day)),
  );
  return `${toServerDate(new Date(start + (end - start) * share))}T${10 + Math.floor(share * 8)}:15:00`;
}

/** Each year sells as much as it buys, so it ends with the stock from the seeds. */
function pastMovements(good: SampleGood, warehouseId: string, year: SampleFiscalYear): Movement[] {
  const place = good.stock.findIndex(entry => entry.warehouseId === warehouseId);
  if (place < 0) return [];
  const seed = (goods.indexOf(good) * 3 + place) * 7 + year.fiscalYear;
  const [sold, soldLater] = [wholeBy(seed, 2, 40), wholeBy(seed + 1, 2, 25)];
  const steps: [type: string, qty: number, share: number, partyName: string][] = [
    ['موجودی اول دوره', good.stock[place].qty, 0, ''],
    [CAUSES.receipt, sold + soldLater, 0.3, itemOf(good).sellerName],
    [CAUSES.sale, -sold, 0.6, pickBy(seed, customers).businessName],
    [CAUSES.sale, -soldLater, 0.95, pickBy(seed + 1, customers).businessName],
  ];
  return steps.map(([type, qty, share, partyName], step) => ({
    type,
    qty,
    partyName,
    at: momentIn(year, share),
    factorId: partyName && `${year.fiscalYear}-${seed + step}`,
  }));
}

/** Oldest first. In the current year, their sum is the stock in the stock book. */
export function movementsOf(good: SampleGood, warehouseId: string, fiscalYearId: string): Movement[] {
  const year = fiscalYears.find(each => each.fiscalYearId === fiscalYearId);
  if (!year) return [];
  const living = stockMoves()
    .filter(move => year.defaultFiscalYear && move.good === good && move.warehouseId === warehouseId)
    .map(({ cause, qty, at, reference }) => ({
      type: CAUSES[cause],
      qty,
      at,
      partyName: '',
      factorId: reference,
    }));
  return [...pastMovements(good, warehouseId, year), ...living];
}

export function sumOf(movements: Movement[]): number {
  return movements.reduce((sum, { qty }) => sum + qty, 0);
}
