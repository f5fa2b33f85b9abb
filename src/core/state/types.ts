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

/** What the whole application shares; fields that only pairs of screens hand over are typed by those screens. */
export interface GAppState {
  appcolor: Partial<Palette>;
  shopinfo: Partial<ShopInfo> | null;
  userinfo: Partial<Employee>;
  countNotify: number;
  isLoadedTouchID: boolean;
  workinfo: Partial<WorkInfo>;
  kpiinfo: Partial<MenuItem>;
  formstatus: boolean;
  formdata: Partial<FormNow>;
  shoplist: ShopInfo[];
  homemenu: MenuItem[];
  photoinfo: Partial<PhotoInfo>;
  statusPermission: number;
  tripResult: Fields;
  kpiSummary: Fields[];
  searchData: Fields;
  selectData: Fields;
  isEdit: boolean;
  isLoading: boolean;
  isStartDisplay: boolean;
  activeCamera: boolean;
}
