/*
 * Checks how the home screen picks, loads and remembers its dashboards, and what it shows when
 * answers are late, refused or incomplete. The scenarios switch periods, dashboards or warehouses
 * by their chips, then compare what is on screen with the request bodies that `platform` has
 * recorded. Those records go on counting across a reload, so a scenario notes the number before an
 * action and compares it afterwards. Faults are set up before the click or reload that should meet
 * them.
 */
import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';

import { flow } from './support/flow';

const DASHBOARD = 'POST /api/sal/home/dashboard';
const REMEMBERED = 'korva.pref.home.view.v1';
const NOT_ALLOWED = 'این داشبورد برای نقشِ شما مجاز نیست.';

/**
 * Reads the label once. It waits for the element to exist but not for a new value, so callers
 * first have to wait for the state they want to read.
 */
const spoken = (page: Page, testId: string) => page.getByTestId(testId).getAttribute('aria-label');
const isChosen = async (page: Page, chip: string) =>
  (await page.getByTestId(chip).getAttribute('aria-checked')) === 'true';

flow(
  'today’s figures need no second request, and a late answer for another period doesn’t replace them',
  { as: 'seller' },
  async ({ page, platform }) => {
    await page.getByTestId('widget-today').getByText('فاکتور صادر شده').waitFor();
    // The baseline for the last check of this scenario: two requests have been sent by the time
    // today's figures show.
    assert.equal((await platform.bodies(`${DASHBOARD}/executive`)).length, 2);

    // Not "this month": on the first day of a month, its request is the same as today's.
    const release = await platform.hold(`${DASHBOARD}/executive`, 1);
    await page.getByTestId('home-period-last7').click();
    // The tiles disappear while the other period loads, which proves that its request is under way
    // before the user goes back to today.
    await page.getByTestId('executive-kpis').waitFor({ state: 'detached' });
    await page.getByTestId('home-period-today').click();
    const today = await spoken(page, 'kpi-sale');
    // The wait for the response begins before the release. The other way round, the answer could
    // arrive before anything was listening for it.
    await Promise.all([page.waitForResponse('**/dashboard/executive'), release()]);
    await page.getByTestId('widget-top-customers').waitFor();
    assert.equal(await spoken(page, 'kpi-sale'), today);

    // The late answer wasn't thrown away: it must now show at once. The total is then 2 + 1 = 3,
    // so neither return to a period asked the server again.
    await page.getByTestId('home-period-last7').click();
    assert.notEqual(await spoken(page, 'kpi-sale'), today);
    assert.equal((await platform.bodies(`${DASHBOARD}/executive`)).length, 3);
  },
);

flow(
  'the chosen dashboard is remembered until the server refuses it',
  { as: 'seller' },
  async ({ page, platform }) => {
    await page.getByTestId('home-views-5').click();
    await page.getByTestId('accountant-kpis').waitFor();
    // Noted once the accountant's dashboard is showing, so that one more executive request after
    // the reload would be noticed.
    const executiveReads = (await platform.bodies(`${DASHBOARD}/executive`)).length;
    await page.reload();
    await page.getByTestId('accountant-kpis').waitFor();
    assert.equal(
      (await platform.bodies(`${DASHBOARD}/executive`)).length,
      executiveReads,
      'the server’s kind never came first',
    );

    // The remembered dashboard and the one the server would choose are both refused, so falling
    // back from the first can't end on a working dashboard.
    await platform.refuse(`${DASHBOARD}/accountant`, 403, NOT_ALLOWED);
    await platform.refuse(`${DASHBOARD}/executive`, 403, NOT_ALLOWED);
    const resolutions = (await platform.bodies(`${DASHBOARD}/resolve`)).length;
    await page.reload();
    // Both conditions must hold for the same element: chip 1, and checked. Waiting on the
    // combination allows for the time that the refusals take.
    await page
      .getByTestId('home-views-1')
      .and(page.getByRole('radio', { checked: true }))
      .waitFor();
    await page.getByText(NOT_ALLOWED).waitFor();
    // The stored choice has to be gone, or the next start would ask for the refused dashboard
    // again.
    assert.equal(await page.evaluate(key => localStorage.getItem(key), REMEMBERED), null);

    await page.getByTestId('home-views-2').click();
    await page.getByTestId('widget-commission').waitFor();
    // An upper limit, not an exact number: one for the reload plus two refusals make three. It is
    // checked after another dashboard has opened, so endless asking would have had time to show.
    assert.ok(
      (await platform.bodies(`${DASHBOARD}/resolve`)).length <= resolutions + 3,
      'asked once, and once for each refusal',
    );
  },
);

flow(
  'a supervisor’s dashboard starts with the first warehouse, and each dashboard keeps its own choice',
  { as: 'twoProfiles' },
  async ({ page, platform }) => {
    await page.getByTestId('widget-staff').waitFor();
    const chips = page.getByTestId('home-warehouse').getByRole('radio');
    assert.equal(await chips.count(), 3);
    // Takes the test ids as plain strings, so the later steps mean the same warehouses whatever
    // the order of the chips.
    const [first, second] = await chips.evaluateAll(all =>
      all.map(chip => chip.getAttribute('data-testid') ?? ''),
    );
    assert.ok(await isChosen(page, first));
    // The first request names no warehouse and the second names the first one. The id in the
    // request is the chip's test id without its `home-warehouse-` prefix.
    assert.deepEqual(
      (await platform.bodies(`${DASHBOARD}/warehouseSupervisor`)).map(({ warehouseIds }) => warehouseIds),
      [null, [first.replace('home-warehouse-', '')]],
    );

    await page.getByTestId(second).click();
    await page.getByTestId('home-views-9').click();
    await page.getByTestId('widget-my-performance').waitFor();
    // The second warehouse was chosen on another dashboard, so this one must still stand on "all".
    assert.ok(await isChosen(page, 'home-warehouse-__all'));
    await page.getByTestId('home-views-8').click();
    await page.getByTestId('widget-staff').waitFor();
    assert.ok(await isChosen(page, second));
  },
);

flow(
  'home shows an error for what it can’t load, and works with incomplete answers',
  { as: 'sellerWithoutPricing' },
  async ({ page, platform }) => {
    await page.clock.install();
    await page.getByTestId('kpi-myCommission').waitFor();
    // Two minutes pass at once, so the figures are no longer fresh when the user comes back to
    // home and the refused statement is asked for again.
    await page.clock.fastForward('02:00');
    await platform.refuse('POST /api/sal/commission/my/statement', 500);
    await page.getByTestId('tab-orders').click();
    await page.getByTestId('screen-orders').waitFor();
    await page.getByTestId('tab-home').click();
    await page.getByTestId('kpi-myCommission').waitFor({ state: 'detached' });
    await page.getByTestId('kpi-teamSale').waitFor();

    // Several faults at the same time, lifted one by one from the outside in: first the access
    // rights, then the choice of dashboard. Each has to show its own retry button before it is
    // lifted.
    const grantRights = await platform.refuse('GET /api/user/menus', 500);
    // A web page in place of JSON, as a Wi-Fi login page would send.
    const nameHome = await platform.answerWith(`${DASHBOARD}/resolve`, '<html>Hotel Wi-Fi</html>');
    await platform.refuse(`${DASHBOARD}/seller`, 500, undefined, 1);
    await page.reload();
    await page.getByTestId('screen-home-access').getByTestId('btn-retry').waitFor();
    // Nothing is clicked after this, so the access screen has to recover by itself.
    await grantRights();
    await page.getByTestId('screen-home').getByTestId('btn-retry').waitFor();
    await nameHome();
    await page.getByTestId('btn-retry').click();
    await page.getByTestId('widget-receivable').waitFor();
    // `count` doesn't wait, so these checks come after a widget that proves the dashboard has been
    // drawn.
    assert.equal(await page.getByTestId('kpi-myCommission').count(), 0);
    assert.equal(await page.getByText('فروش من', { exact: true }).count(), 0);

    // Missing parts, an empty customer and a null one in the same answer. The screen must show its
    // "no data" text and print none of these values.
    await platform.answerWith(`${DASHBOARD}/seller`, {
      kpi: null,
      series: null,
      topCustomers: [null, {}],
      commission: null,
    });
    await page.getByTestId('home-views-4').click();
    await page.getByTestId('widget-commission').waitFor();
    await page.getByTestId('widget-sales-trend').getByText('در این بازه داده‌ای نیست').waitFor();
    assert.doesNotMatch(await page.getByTestId('screen-home').innerText(), /null|undefined|NaN|با خطا/);

    const setUpRole = await platform.refuse(
      `${DASHBOARD}/resolve`,
      400,
      'برای نقش شما داشبوردی تعریف نشده است.',
    );
    await page.reload();
    await page.getByTestId('screen-home-welcome').waitFor();
    await setUpRole();
    // Leaving home and coming back has to be enough to replace the welcome screen, without a
    // reload.
    await page.getByTestId('tab-orders').click();
    await page.getByTestId('tab-home').click();
    await page.getByTestId('home-period').waitFor();
  },
);

flow(
  'an amount shown in full is on one line at its normal size, and moves nothing',
  { as: 'seller', width: 320 },
  async ({ page, platform }) => {
    // Fifteen digits make a wide text for a narrow phone, and the number is still below 2^53, so
    // it is held exactly.
    const amount = 999_888_777_666_555;
    await page.getByTestId('executive-kpis').waitFor();
    await platform.answerWith(`${DASHBOARD}/executive`, {
      purchaseAmount: amount,
      topCustomers: [{ key: 'a', rank: 1, label: 'فروشگاه مهر', saleAmount: amount }],
    });
    await page.getByTestId('home-period-last7').click();
    await page.getByTestId('ranked-value-a').waitFor();
    // The height of all the content around the tiles. It would grow if the full amount pushed
    // anything down.
    const height = () =>
      page.getByTestId('executive-kpis').evaluate(grid => grid.parentElement?.scrollHeight);
    const before = await height();

    for (const figure of ['kpi-purchase-amount', 'ranked-value-a']) {
      await page.getByTestId(figure).click();
      const line = await page
        .getByTestId(`${figure}-full`)
        .getByText('۹۹۹٬۸۸۸٬۷۷۷٬۶۶۶٬۵۵۵')
        .evaluate(text => ({ size: getComputedStyle(text).fontSize, isOneLine: text.clientHeight < 30 }));
      assert.deepEqual(line, { size: '14px', isOneLine: true });
      assert.equal(await height(), before);
    }
  },
);
