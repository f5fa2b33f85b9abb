import { getAuditedProgrammes } from '@/storage/audits/programmes/programmes';
import { GetMenu } from '@/storage/menus/menus';
import { settingKind } from './questions';

/** The screen that audits a programme, by that of the list, and the setting that it understands. */
export const audits = {
  programmes: { screen: 'AuditDisplayItems', setting: 'question' },
  programmesByCategory: { screen: 'DisplayProgram', setting: 'answers' },
  programmesKWB: { screen: 'AuditDisplaysKWB', setting: 'list' },
};

export type AuditList = keyof typeof audits;

/**
 * The programmes of a store that a list shows. Where the menu has several lists, each programme is in the one that
 * understands its setting; the only one has them all, whatever the setting says.
 */
export async function programmesIn(list: AuditList, shopId: number) {
  const programmes = await getAuditedProgrammes(shopId);
  const lists = new Set((await GetMenu(1)).map(({ pageName }) => pageName).filter((page) => page && page in audits));
  if (lists.size < 2) return programmes;
  return programmes.filter(({ fieldSetting }) => [undefined, audits[list].setting].includes(settingKind(fieldSetting)));
}
