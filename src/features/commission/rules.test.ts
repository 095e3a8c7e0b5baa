/*
 * Checks how commission lines are divided into sections, and which sentences and column pairs are
 * made from them. The first two tests send partial lines through normalizeLines, so they rely on
 * its defaults as well.
 */
import { memberSalesText, nextTierText, pooledPairs, poolShareText } from './lineTexts';
import { type CommissionLine, commissionSections, normalizeLines } from './rules';

test('lines are sorted by kind; an open pooled one is in no section', () => {
  // The line without a kind counts as a seller's, since kindOf falls back to 1.
  const lines = normalizeLines([{}, { kind: 2 }, { kind: 3 }]);
  const [own, supervisors, pooled] = lines;
  expect(commissionSections({ live: { lines }, locked: lines, lockedTotal: 0 })).toEqual({
    sales: [own],
    locked: [own, pooled],
    supervisorLive: [supervisors],
    supervisorLocked: [supervisors],
  });
});

// A dash stands for a missing number, but a zero is printed: MemberCollected is 0 in the third
// case and absent in the fourth. The last case has pool values and still gets no sentence, as its
// kind is 1.
test.each<[Partial<CommissionLine>, string[]]>([
  [{ nextTierAchievementStr: '۱۰۰٪' }, ['— ریال فروش دیگر به این مشتری تا رسیدن به پله ۱۰۰٪']],
  [{ kind: 3, variables: { PoolAmount: 8_000_000 } }, ['سهم —٪ از استخر ۸٬۰۰۰٬۰۰۰ ریال']],
  [
    { kind: 3, variables: { MemberNetSales: 3_000, MemberCollected: 0 } },
    ['فروش شما ۳٬۰۰۰ · وصول شما ۰ ریال'],
  ],
  [{ kind: 3, variables: { MemberNetSales: 3000 } }, ['فروش شما ۳٬۰۰۰ · وصول شما — ریال']],
  [{ kind: 1, amountToNextTierStr: '', variables: { PoolAmount: 1, MemberNetSales: 1 } }, []],
])('the sentences of %j', (sent, sentences) => {
  const [line] = normalizeLines([sent]);
  const texts = [nextTierText(line), poolShareText(line, 'member'), memberSalesText(line, 'you')];
  // Drops the falsy results, so a case lists just the sentences its line does get.
  expect(texts.filter(Boolean)).toEqual(sentences);
});

test("a pooled line's columns leave out what its head shows", () => {
  const meta = ['planName', 'Commission', 'commissionStr', 'toDateStr', 'rank', 'note'].map(field => ({
    field,
    header: field,
  }));
  expect(pooledPairs({ toDateStr: '1405/07/30', rank: 1.5 }, meta)).toEqual([
    { label: 'toDateStr', value: '۱۴۰۵/۰۷/۳۰' },
    { label: 'rank', value: '۱٫۵' },
    { label: 'note', value: '—' },
  ]);
});
