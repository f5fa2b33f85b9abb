import { listIn } from '@/core/format/read';
import { phrase } from '@/core/format/text';
import { alertError, MessageInfo } from '@/core/overlay/dialogs';
import type { UploadReply } from '@/core/request/reply';
import { type Endpoint, request } from '@/core/request/request';
import { URL_INSERT_POPSHOP, URL_INSTALL_POP } from '@/editions/config';
import { query } from '../database';
import { deletingSent, valuesOf } from '../database/rows';
import type { ListRow } from '../queries/masterLists';
import { sendNewRows } from '../send/sendNewRows';
import { type ReportVisit, sendReport, type Way } from '../send/sendReport';
import { installPOP, type Row } from '../tables';
import { saveValue } from '../visitRows/saveValue';
import type { StoreMaterial } from './materials';
import type { Visit } from './visit';
import { lineUpload } from './warehouse';

// The material that a visit installs from the employee's stock: a row for each, until the server has it.

export type InstalledPOP = Row<typeof installPOP>;

/** Material that the employee may install, with the warehouse that it came from. */
export type Installable = StoreMaterial & Pick<InstalledPOP, 'wareHouseId'>;

const stock: Endpoint<object | null> = { address: URL_INSTALL_POP, failure: null };
/** Undefined if the request fails. */
export const getInstallable = async () => listIn<Installable>(await request(stock));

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

/** Saves why a material is, or is not, installed. */
export const insertReasonPOP = (visit: Visit, item: Material, { id, name }: Pick<ListRow, 'id' | 'name'>) =>
  save(visit, item, { reasonId: id, reasonName: name });

export const getLstInstallPOP = ({ workId, shopId }: Visit) =>
  query<InstalledPOP>(
    'SELECT * FROM installPOP WHERE workId = ? AND shopId = ? ORDER BY rowid',
    valuesOf([workId, shopId]),
  );

const upload: Way<UploadReply> = {
  endpoint: lineUpload(URL_INSERT_POPSHOP),
  body: ({ shopId }, lines) => ({ ShopId: shopId, Details: JSON.stringify(lines) }),
  told: { accepted: MessageInfo, refused: alertError },
};

/**
 * Sends those of a visit's rows that have a quantity. After an acceptance all `rows` are deleted, except those that
 * have changed since.
 */
export const uploadPOPSHOP = (rows: readonly InstalledPOP[], visit: ReportVisit) =>
  sendNewRows({
    visit,
    rows,
    id: ({ popId }) => popId,
    nameOf: ({ popName, installQuantity }) => phrase`${popName} (${installQuantity})`,
    isEmpty: ({ installQuantity }) => !installQuantity,
    send: (left) => send(left, visit),
    marking: deletingInstalled,
  });

const deletingInstalled = (rows: readonly InstalledPOP[]) => deletingSent(installPOP, rows);

function send(rows: readonly InstalledPOP[], visit: ReportVisit) {
  const lines = rows
    .filter(({ installQuantity }) => installQuantity)
    .map(({ wareHouseId, popId, reasonId: reason, installQuantity: installValue }) => ({
      wareHouseId,
      popId,
      reason,
      installValue,
    }));
  return sendReport(upload, visit, () => ({ data: lines, markSent: () => deletingInstalled(rows), photos: [] }));
}
