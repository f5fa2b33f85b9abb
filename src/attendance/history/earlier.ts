// What an earlier history of attendance offered to choose from.
import { getMasterlist, type ListRow } from '@/storage/queries/masterLists';

/** The states by which a history can be confirmed. */
export const MenuHistoryConfirm = async (callback: (rows: ListRow[]) => unknown) =>
  callback(await getMasterlist('HistoryConfirm'));
