import type { menulist, photos, storeList, taskList, workResults } from '@/storage/tables';
import type { Row } from '@/storage/tables/table';
import type { Palette } from '@/Themes/palettes';
import type { FormNow } from '../request/forms';
import type { Employee } from '../session/record';

export type ShopInfo = Row<typeof storeList>;
export type WorkInfo = Row<typeof workResults>;
export type PhotoInfo = Row<typeof photos>;

/** A row of the server's menu with the task state of its store. */
export type MenuItem = Row<typeof menulist> &
  Pick<Row<typeof taskList>, 'taskDone' | 'taskAlter' | 'fistTask'> & {
    kpiId?: number | null;
    name?: string | null;
    refName?: string | null;
    refCode?: string | null;
  };

type Fields = Record<string, unknown>;

/**
 * The state that the whole application shares. Members of type `Fields` get their real type where they are used. No
 * screen reads the members without a comment.
 */
export interface GAppState {
  /** The palette in use, light or dark. */
  appcolor: Partial<Palette>;
  /** The store of the current visit. */
  shopinfo: Partial<ShopInfo> | null;
  /** The signed-in employee; empty while nobody is signed in. */
  userinfo: Partial<Employee>;
  countNotify: number;
  isLoadedTouchID: boolean;
  /** The current visit: one store on one day. */
  workinfo: Partial<WorkInfo>;
  /** The menu item that was opened, mostly a report. Its `id` is the report's id, `reportItem` has its settings. */
  kpiinfo: Partial<MenuItem>;
  /** A survey that is due covers the screen. */
  formstatus: boolean;
  /** The survey that is due. */
  formdata: Partial<FormNow>;
  shoplist: ShopInfo[];
  homemenu: MenuItem[];
  /** The photo that was just taken, for its review. */
  photoinfo: Partial<PhotoInfo>;
  statusPermission: number;
  /** The business trip that is being planned. */
  tripResult: Fields;
  kpiSummary: Fields[];
  /** The distributor and region by which the list of stores in charge is filtered. */
  searchData: Fields;
  selectData: Fields;
  isEdit: boolean;
  isLoading: boolean;
  isStartDisplay: boolean;
  /** The camera is open for a row of a report. */
  activeCamera: boolean;
}
