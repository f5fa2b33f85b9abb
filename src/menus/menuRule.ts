import { addressWithIdentity, menuPage, type Payload, trainingPage } from '@/core/request/identity';
import type { MenuItem } from '@/core/state/types';

/**
 * Defines what a press on a row of the server's menu opens. A menu replaces what differs: `{ ...menuRule, training }`.
 */
export interface MenuRule {
  isTraining: (row: MenuItem) => boolean;
  isWebPage: (row: MenuItem) => boolean;
  /** The data about the user that a training page gets in its address. */
  training: Payload;
  /** The screen that shows training pages; without one they show in the in-app browser, as web pages do. */
  trainingRoute?: 'trainee';
  /** The data about the user that a row's web page gets in its address; undefined for none. */
  webPage: (row: MenuItem) => Payload | undefined;
  /** The screen that shows a row's web page; without one it shows in the in-app browser. */
  pageRoute?: (row: MenuItem) => string | null;
  /** Makes a row the current menu item (`kpiinfo`) even if it opens a web page. */
  isAlwaysCurrent?: true;
  /** The route parameters for a row that opens a screen of the application. */
  paramsOf: (row: MenuItem) => object | undefined;
  /** Returns whether the row may be opened. If not, it tells the user why. */
  mayOpen?: (row: MenuItem) => Promise<boolean>;
}

export const menuRule: MenuRule = {
  isTraining: ({ pageName }) => !!pageName?.includes('trainee'),
  isWebPage: ({ reportItem }) => !!reportItem?.includes('https'),
  training: trainingPage,
  trainingRoute: 'trainee',
  webPage: ({ id }) => menuPage(id ?? 0),
  paramsOf: (menuitem) => ({ menuitem }),
};

/**
 * Returns the web page that a row opens, and the route of its screen if it has one; undefined if the row opens no web
 * page.
 */
export async function pageOf(row: MenuItem, rule: MenuRule) {
  const isTraining = rule.isTraining(row);
  if (!isTraining && !rule.isWebPage(row)) return undefined;
  const address = row.reportItem ?? '';
  const payload = isTraining ? rule.training : rule.webPage(row);
  const urlPage = payload ? await addressWithIdentity(address, payload) : address;
  const route = isTraining ? rule.trainingRoute : rule.pageRoute?.(row);
  return { route, page: { pageName: row.menuNameVN, urlPage } };
}
