import type { MenuItem } from '@/core/state/types';
import { menuRule, pageOf } from './menuRule';

const page = 'https://web.quellora.example/?d=';

test.each([
  ['a training page, whatever its address holds', 'newtrainee2', page, 'trainee'],
  ['a web page', 'web', page, 'browser'],
  ['a screen with settings', 'photogroup', '{"ImageByList":[]}', undefined],
  ['a screen without settings', 'ShopList', null, undefined],
  ['a screen, for an address that is not encrypted', 'web', 'http://web.quellora.example/', undefined],
])('%s', async (_, pageName, reportItem, route) => {
  const row = { id: 5, menuNameVN: 'Trang', pageName, reportItem } as MenuItem;
  const target = await pageOf(row, menuRule);
  expect(target && (target.route ?? 'browser')).toBe(route);
  if (target) expect(target.page).toEqual({ pageName: 'Trang', urlPage: expect.stringMatching(/\?d=eyJ/) });
});
