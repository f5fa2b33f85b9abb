import { addressWithIdentity, menuPage, type Payload, trainingPage } from '@/core/request/identity';
import type { MenuItem } from '@/core/state/types';

/** What a press on a row of the server's menu opens; a menu changes what differs: `{ ...menuRule, training }`. */
export interface MenuRule {
  isTraining: (row: MenuItem) => boolean;
  isWebPage: (row: MenuItem) => boolean;
  /** What a training page learns of the user. */
  training: Payload;
  /** The screen that shows training pages; without one they show in the in-app browser, as web pages do. */
  trainingRoute?: 'trainee';
  /** What the web page of a row learns of him; nothing leaves its address as it is. */
  webPage: (row: MenuItem) => Payload | undefined;
  /** The screen that shows a row's web page; without one it shows in the in-app browser. */
  pageRoute?: (row: MenuItem) => string | null;
  /** A row with a page becomes the menu item that all screens share, too. */
  isAlwaysCurrent?: true;
  /** What a screen of the application receives. */
  paramsOf: (row: MenuItem) => object | undefined;
  /** Tells the user why not. */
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

/** The page that a row opens, and the screen that shows it; nothing when the row opens a screen of the application. */
export async function pageOf(row: MenuItem, rule: MenuRule) {
  const isTraining = rule.isTraining(row);
  if (!isTraining && !rule.isWebPage(row)) return undefined;
  const address = row.reportItem ?? '';
  const payload = isTraining ? rule.training : rule.webPage(row);
  const urlPage = payload ? await addressWithIdentity(address, payload) : address;
  const route = isTraining ? rule.trainingRoute : rule.pageRoute?.(row);
  return { route, page: { pageName: row.menuNameVN, urlPage } };
}
