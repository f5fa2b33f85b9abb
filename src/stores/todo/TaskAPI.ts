import { listIn } from '@/core/format/read';
import { type ApiReply, statusOf, type UploadReply } from '@/core/request/reply';
import { type Endpoint, request } from '@/core/request/request';
import type { WorkInfo } from '@/core/state/types';

/** A short task for a store. Members that are not listed here are sent back unchanged. */
export interface TodoTask {
  statusId: number | string;
  statusName: string | null;
  taskName: string;
  isColor: string | null;
  shopId: number | null | undefined;
  /** The day of the visit in which it was written, YYYYMMDD. */
  taskDate: number | null | undefined;
}

export interface ShopTodoRow {
  shopName: string | null;
  /** The tasks as a JSON text. */
  dataTask?: string | null;
  /** The background colour of the store's heading. */
  isColor?: string | null;
}

type Shop = Partial<Pick<WorkInfo, 'shopId'>>;

const lists: Endpoint<ApiReply | null> = { address: 'shops/todolist', failure: null };
const update: Endpoint<UploadReply> = {
  method: 'POST',
  address: 'shops/update/todolist',
  failure: { status: 0, messeger: 'Lỗi gửi dữ liệu, Vui lòng thử lại sau' },
};

export const TaskAPI = {
  colorStatus: { OPEN: '#336699', PROGRESS: '#ff6347', COMPLETED: '#2e7d32' },

  /** The tasks of a store; undefined if they could not be loaded. */
  async ToDoList({ shopId }: Shop): Promise<TodoTask[] | undefined> {
    const rows = rowsIn(await request(lists, { headers: { shopId } }));
    return rows && tasksIn(rows[0] ?? {});
  },

  /** The stores of the user with their tasks; undefined if they could not be loaded. */
  ToDoListAll: async () => rowsIn(await request(lists)),

  /** Replaces the server's tasks of the store. */
  UploadToDoList: ({ shopId }: Shop, tasks: readonly TodoTask[]) =>
    request(update, { headers: { Content: 'application/json' }, body: { shopId, dataTask: JSON.stringify(tasks) } }),
};

/** The rows of a reply, which may come without a status; undefined after a refusal or without a reply. */
function rowsIn(reply: ApiReply | null): ShopTodoRow[] | undefined {
  const status = statusOf(reply);
  if (status === 200) return listIn(reply?.data ?? []);
  return status ? undefined : listIn(reply?.data);
}

/** The tasks of a store; undefined if the text cannot be read. */
export const tasksIn = ({ dataTask }: Partial<ShopTodoRow>) => listIn<TodoTask>(dataTask || []);
