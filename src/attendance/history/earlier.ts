// What an earlier history of attendance offered to choose from.
import { getMasterlist, type ListRow } from '@/storage/queries/masterLists';

/** The statuses that the confirmation of a history can have. */
export const MenuHistoryConfirm = async (callback: (rows: ListRow[]) => unknown) =>
  callback(await getMasterlist('HistoryConfirm'));
