import { listIn } from '@/core/format/read';
import { isNetworkConnection } from '@/core/network/network';
import { type ApiReply, statusOf } from '@/core/request/reply';
import { type Endpoint, request } from '@/core/request/request';
import { replaceTable } from '../database';
import { type Row, taskList } from '../tables';

const tasks: Endpoint<Partial<ApiReply> | null> = {
  address: 'download/tasklist',
  patience: 20_000,
  failure: null,
};

/** Replaces the tasks with the server's; without an answer they stay. */
export async function checkTaskListOnline() {
  if (!(await isNetworkConnection())) return;
  const reply = await request(tasks);
  const rows = (statusOf(reply) || 200) === 200 && listIn<Row<typeof taskList>>(reply?.data);
  if (rows) await replaceTable(taskList, rows);
}
