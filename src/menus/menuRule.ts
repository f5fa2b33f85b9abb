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
  /** What the web page of a row learns of him. */
  webPage: (row: MenuItem) => Payload;
  /** What a screen of the application receives. */
  paramsOf: (row: MenuItem) => object;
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
  const payload = isTraining ? rule.training : rule.webPage(row);
  const urlPage = await addressWithIdentity(row.reportItem ?? '', payload);
  return { route: isTraining && rule.trainingRoute, page: { pageName: row.menuNameVN, urlPage } };
}
