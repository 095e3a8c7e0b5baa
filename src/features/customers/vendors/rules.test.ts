/*
 * Tests the checks of the supplier form, the body built from it and the handling of a looked-up
 * identity. The cases start from one form that passes all checks and change only what they are
 * about. The tested functions return new objects, so the form and the drafts can be shared without
 * a reset.
 */
import { identityQueryOf, withIdentity, withMatch } from './identity';
import { buildVendorBody, emptyVendorForm, vendorFormProblem } from './rules';

const DECIMALS = 'درصد کمیسیون حداکثر دو رقم اعشار دارد.';
/**
 * The spaces around the name show that the body trims it. The commission has Persian digits and a
 * Persian decimal sign, and has to arrive as 12.5.
 */
const form = {
  ...emptyVendorForm(),
  nationalCode: '0012345678',
  ownerSourceName: ' پایا ',
  purchaseCommissionPercent: '۱۲٫۵',
  defaultPurchaseWarehouseId: 'w1',
};

// Cases with two faults pin down the order of the checks: the code before the name, the name
// before the commission, the range before the warehouse. 100 is the highest commission allowed,
// and .5 fails because a digit is needed before the point.
it.each([
  [{ purchaseCommissionPercent: '100' }, null],
  [{ nationalCode: '1', ownerSourceName: '' }, 'کد ملی یا شناسه ملی را وارد کنید.'],
  [{ ownerSourceName: ' ', purchaseCommissionPercent: '' }, 'نام تامین‌کننده را وارد کنید.'],
  [{ purchaseCommissionPercent: ' ' }, 'درصد کمیسیون خرید الزامی است.'],
  [{ purchaseCommissionPercent: '12.345' }, DECIMALS],
  [{ purchaseCommissionPercent: '.5' }, DECIMALS],
  [
    { purchaseCommissionPercent: '100.01', defaultPurchaseWarehouseId: '' },
    'درصد کمیسیون باید بین ۰ تا ۱۰۰ باشد.',
  ],
  [{ defaultPurchaseWarehouseId: '' }, 'انبار پیش‌فرض خرید را انتخاب کنید.'],
])('%j: %s', (change, problem) => {
  // False keeps the identity check on, as for a new supplier without a lookup.
  expect(vendorFormProblem({ ...form, ...change }, false)).toBe(problem);
});

it('sends the name only for a new supplier', () => {
  const switches = { isActive: false, isBuyerSelectable: false, isFreightCostReimbursable: true };
  const added = buildVendorBody({ ...form, ...switches, detailCode: '۱۲۳' }, null);
  // The code 12a isn't a number, so it has to become null rather than NaN. The row has only its
  // id, so the two other ids are expected as null.
  const updated = buildVendorBody({ ...form, detailCode: '12a' }, { ownerSourceId: 'v1' });
  expect(added).toMatchObject({
    ...switches,
    ownerSourceName: 'پایا',
    detailCode: 123,
    nationalId: null,
    purchaseCommissionPercent: 12.5,
  });
  expect(added).not.toHaveProperty('ownerSourceId');
  expect(updated).toMatchObject({ ownerSourceId: 'v1', ownerId: null, detailId: null, detailCode: null });
  expect(updated).not.toHaveProperty('ownerSourceName');
});

describe('a looked-up identity', () => {
  // The form has a ten-digit national code, so the query is not null and asks by nationalCode.
  const asking = { form, lookup: { query: identityQueryOf(form)!, isRunning: true } };
  const match = { ownerSourceName: 'علی نوری', detailCode: 1204 };
  const filled = withMatch(asking, match);

  // Each case has a finished draft, then the name and the detail code expected in its form. In the
  // last one, the code changes to 9 while the lookup runs, so the late match is ignored and the
  // typed name keeps its spaces.
  it.each([
    ['stays when the other code is typed', withIdentity(filled, 'nationalId', '1'), 'علی نوری', '1204'],
    ['is removed when its code is changed', withIdentity(filled, 'nationalCode', '001234567'), '', ''],
    [
      'is removed, except where the user has typed over it',
      withIdentity({ ...filled, form: { ...filled.form, ownerSourceName: 'نوری' } }, 'nationalCode', ''),
      'نوری',
      '',
    ],
    [
      'is dropped when it comes after the correction',
      withMatch(withIdentity(asking, 'nationalCode', '9'), match),
      ' پایا ',
      '',
    ],
  ])('%s', (_, draft, ownerSourceName, detailCode) => {
    expect(draft.form).toMatchObject({ ownerSourceName, detailCode });
    // This holds for the dropped match, too: a late answer still ends the lookup.
    expect(draft.lookup?.isRunning).toBe(false);
  });
});
