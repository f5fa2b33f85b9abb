import { URL_INSERT_POPSHOP } from '@/editions/config';
import { deleteSent, query } from '../database';
import { valuesOf } from '../database/rows';
import type { ListRow } from '../queries/masterLists';
import { installPOP, type Row } from '../tables';
import { saveValue } from '../visitRows/saveValue';
import type { Visit } from './visit';
import { sendDetails } from './warehouse';

// The material that a visit installs from the employee's stock: a row for each, until the server has it.

export type InstalledPOP = Row<typeof installPOP>;
type Material = Partial<Pick<InstalledPOP, 'popId' | 'wareHouseId' | 'popName' | 'groupName'>>;

const save = (
  { workId, shopId }: Visit,
  { popId, wareHouseId, popName, groupName }: Material,
  entry: Partial<InstalledPOP>,
) =>
  saveValue(
    installPOP,
    { workId, shopId, wareHouseId, popId, popName, groupName, ...entry, upload: 0 },
    { key: ['workId', 'shopId', 'popId'], set: Object.keys(entry) as (keyof InstalledPOP)[] },
  );

export const insertInstallPOP = (visit: Visit, item: Material, installQuantity: number | null) =>
  save(visit, item, { installQuantity });

/** Why it is, or is not, installed. */
export const insertReasonPOP = (visit: Visit, item: Material, { id, name }: Pick<ListRow, 'id' | 'name'>) =>
  save(visit, item, { reasonId: id, reasonName: name });

export const getLstInstallPOP = ({ workId, shopId }: Visit) =>
  query<InstalledPOP>(
    'SELECT * FROM installPOP WHERE workId = ? AND shopId = ? ORDER BY rowid',
    valuesOf([workId, shopId]),
  );

/** Sends the quantities among a visit's rows. Those that the server has accepted leave the phone as they were sent. */
export async function uploadPOPSHOP(rows: InstalledPOP[], { shopId }: Visit) {
  const lines = rows
    .filter(({ installQuantity }) => installQuantity)
    .map(({ wareHouseId, popId, reasonId: reason, installQuantity: installValue }) => ({
      wareHouseId,
      popId,
      reason,
      installValue,
    }));
  const accepted = await sendDetails(URL_INSERT_POPSHOP, lines, { ShopId: shopId });
  if (accepted) await deleteSent(installPOP, rows);
  return accepted;
}
