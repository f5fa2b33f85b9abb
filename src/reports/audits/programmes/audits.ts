import { getAuditedProgrammes } from '@/storage/audits/programmes/programmes';
import { GetMenu } from '@/storage/menus/menus';
import { settingKind } from './questions';

/** For each screen that lists programmes: the screen that audits one, and the kind of setting that it understands. */
export const audits = {
  programmes: { screen: 'AuditDisplayItems', setting: 'question' },
  programmesByCategory: { screen: 'DisplayProgram', setting: 'answers' },
  programmesKWB: { screen: 'AuditDisplaysKWB', setting: 'list' },
};

export type AuditList = keyof typeof audits;

/**
 * The programmes of a store that a list shows. If the menu has several lists, each shows the programmes whose setting
 * it understands, and those without a setting. A single list shows all programmes.
 */
export async function programmesIn(list: AuditList, shopId: number) {
  const programmes = await getAuditedProgrammes(shopId);
  const lists = new Set((await GetMenu(1)).map(({ pageName }) => pageName).filter((page) => page && page in audits));
  if (lists.size < 2) return programmes;
  return programmes.filter(({ fieldSetting }) => [undefined, audits[list].setting].includes(settingKind(fieldSetting)));
}
