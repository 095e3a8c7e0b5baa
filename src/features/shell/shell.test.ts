/*
 * Pins down the rules of the shell: the slots of the bottom bar, the menu search, the reading of a
 * login answer and the checks of the app version. The rules get plain values and no component is
 * rendered, so a case is just an input beside its expected result.
 */
import {
  compareSemver,
  decideUpdate,
  readAppVersionInfo,
  updateAddress,
  whatsNewFor,
} from './appUpdate/rules';
import { parseStoredSlots, placeInSlot, resolveSlots } from './bottomBar/rules';
import { groupMenuItems, matchesMenu } from './more/rules';
import { interpretLogin, splitProfileTitle } from './signIn/rules';

describe('bottom bar', () => {
  // Holds the default pages of sellers and of buyers and more ids than there are slots, so the
  // result shows which defaults the role picks.
  const all = ['home', 'products', 'buyerProforma', 'sale', 'orders', 'assistant', 'sellerCatalog', 'basket'];

  test.each([
    ['a seller without a choice', null, all, true, ['home', 'products', 'orders', 'assistant']],
    ['a buyer without a choice', null, all, false, ['sellerCatalog', 'basket', 'buyerProforma', 'assistant']],
    ['few pages granted', null, ['home', 'products', 'orders'], true, ['home', 'products', 'orders']],
    [
      'a choice with gaps and repeats',
      ['sale', 'gone', 'sale'],
      all,
      true,
      ['sale', 'home', 'products', 'orders'],
    ],
    ['an empty choice', [], all, true, ['home', 'products', 'orders', 'assistant']],
  ])('%s', (_title, stored, available, isSeller, slots) => {
    // Unknown ids and repeats drop out of a choice, then the defaults fill the gaps: "sale, gone,
    // sale" leaves sale, and home, products and orders make it four. With only three pages
    // granted, the bar stays at three.
    expect(resolveSlots(stored, available, isSeller)).toEqual(slots);
  });

  test('placing an option from another slot exchanges the two', () => {
    // The replaced option moves to the slot that the new one leaves. An option from outside the
    // bar just takes the place, and one put where it already stands changes nothing.
    expect(placeInSlot(['a', 'b', 'c'], 0, 'c')).toEqual(['c', 'b', 'a']);
    expect(placeInSlot(['a', 'b', 'c'], 1, 'd')).toEqual(['a', 'd', 'c']);
    expect(placeInSlot(['a', 'b', 'c'], 1, 'b')).toEqual(['a', 'b', 'c']);
  });

  test('only a list of texts is a stored choice', () => {
    // A single number among the texts rejects the whole list. An empty list is a valid choice and
    // not null, and a list of five is cut to four.
    expect([null, '', 'x', '{}', '["a",1]', '[]', '["a","b","c","d","e"]'].map(parseStoredSlots)).toEqual([
      null,
      null,
      null,
      null,
      null,
      [],
      ['a', 'b', 'c', 'd'],
    ]);
  });
});

test('the menu finds an entry by its title or its group, whatever the keyboard', () => {
  // The search text has the Arabic forms of two letters and a plain space where the title has a
  // zero-width non-joiner, and must still match.
  expect(matchesMenu('تامین‌کنندگان', 'purchase', 'تامين كنندگان')).toBe(true);
  expect(matchesMenu('بدهی‌ها', 'finance', 'مالی')).toBe(true);
  expect(matchesMenu('بدهی‌ها', 'finance', 'انبار')).toBe(false);
  // An unknown group is left out, and the order of the groups doesn't follow the input.
  expect(groupMenuItems(['general', 'nowhere', 'sale'], group => group).map(({ group }) => group.id)).toEqual(
    ['sale', 'general'],
  );
});

describe('sign-in', () => {
  test('an answer without a token means a choice of profiles, even an empty one', () => {
    // An empty token counts as no token, just like an answer of null.
    expect(interpretLogin({ token: '' })).toEqual({ kind: 'chooseProfile', profiles: [] });
    expect(interpretLogin(null)).toEqual({ kind: 'chooseProfile', profiles: [] });
    expect(interpretLogin({ token: 't' }).kind).toBe('signedIn');
    // Only the first separator splits the text; a later one stays in the market.
    expect(splitProfileTitle('الف - ب - پ')).toEqual({ name: 'الف', market: 'ب - پ' });
  });
});

describe('versions', () => {
  test.each([
    ['1.2.10', ' 1.2.9 ', 1],
    ['1.02.0', '1.2.0', 0],
    ['1.9.0', '1.10.0', -1],
    ['1.2', '1.2.0', null],
    ['1.2.0-beta', '1.2.0', null],
  ])('%s against %s', (a, b, expected) => {
    // The parts compare as numbers, so 10 is above 9 and 02 equals 2. Null means that the two
    // can't be compared, as with a missing part or a suffix.
    expect(compareSemver(a, b)).toBe(expected);
  });

  test('a banned or too old version must update; an older one may', () => {
    const info = {
      latestVersion: '1.3.0',
      minSupportedVersion: '1.1.0',
      forceUpdateVersions: ['1.2.9'],
      releaseNotes: [],
    };
    const kinds = ['1.0.9', '1.2.9', '1.2.0', '1.3.0', '2.0.0', '1.2'].map(
      version => decideUpdate(version, info).kind,
    );
    // 1.0.9 is below the minimum, and 1.2.9 is above it but on the forced list. 1.2.0 is merely
    // behind the latest version. 1.2 can't be compared, so it asks for no update.
    expect(kinds).toEqual(['forced', 'forced', 'optional', 'none', 'none', 'none']);
  });

  test('without a download address, the address of the store counts', () => {
    expect(updateAddress({ downloadUrl: '', storeUrl: 'https://store.test', releaseNotes: [] })).toBe(
      'https://store.test',
    );
  });

  test('the changes of a version are shown once', () => {
    const { releaseNotes } = readAppVersionInfo({
      releaseNotes: [null, { version: '1.1.0', items: ['متن', { kind: 'x' }] }],
    });
    // Without an earlier version there is nothing to compare with, so no changes are shown.
    expect(whatsNewFor(undefined, '1.1.0', releaseNotes)).toBeNull();
    expect(whatsNewFor('1.1.0', '1.1.0', releaseNotes)).toBeNull();
    // Odd entries don't break the list: a bare text becomes an item of kind "other", and an
    // unknown kind without a text becomes "other" with an empty one.
    expect(whatsNewFor('1.0.0', '1.1.0', releaseNotes)).toEqual([
      { kind: 'other', text: 'متن' },
      { kind: 'other', text: '' },
    ]);
  });
});
