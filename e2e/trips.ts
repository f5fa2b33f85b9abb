import type { Page } from 'playwright-core';
import type { Lab } from '../src/core/shell/lab.web.ts';
import type { Phone } from './flow.ts';
import { press } from './gallery.ts';

declare const lab: Lab;

/**
 * Signs a supervisor in to an edition, with another `groupType` if one is given, and begins a trip from the 10th to the
 * 12th of next month.
 */
export async function beginTrip({ page, open }: Phone, edition: string, group?: string) {
  await open(edition);
  const password = page.locator('input[type=password]');
  await page.locator('input').first().fill('supervisor');
  await password.fill('quellora1');
  await password.press('Enter');
  await page.getByRole('button', { name: 'Danh sách cửa hàng' }).first().waitFor();
  await page.evaluate((groupType) => {
    if (!groupType) return;
    return lab.dispatch(async (dispatch, getState) => {
      dispatch({ type: 'SET_USERINFO', userinfo: { ...getState().GAppState.userinfo, groupType } });
    });
  }, group);
  await page.evaluate(() => lab.open('HomeBusinessMenu'));
  await press(page, 'Đăng kí');
  await press(page, 'Tháng sau');
  await press(page, /, 10 Tháng/);
  await press(page, /, 12 Tháng/);
  await press(page, 'Áp dụng');
  await page.getByRole('heading', { name: 'Địa điểm công tác' }).waitFor();
}

/** Searches for an address, and chooses it from the results. */
export async function findAddress(page: Page, label: string, index: number, address: string) {
  const field = page.getByLabel(label).nth(index);
  await field.fill(address);
  await field.locator('..').getByRole('button', { name: 'Tìm kiếm' }).tap();
  await page.getByRole('button', { name: address }).tap();
}

/** Lets the next search for an address find nothing. The demonstration server finds a place for every text. */
export const findNoAddress = (page: Page) =>
  page.route(
    '**/public/geoaddress',
    async (route) => {
      const response = await route.fetch();
      await route.fulfill({ response, json: { statusCode: 200, content: '{"results":[]}' } });
    },
    { times: 1 },
  );
