import { listIn, recordIn } from '@/core/format/read';
import { isNetworkConnection } from '@/core/network/network';
import { type ApiReply, statusOf } from '@/core/request/reply';
import { type Endpoint, jsonReply, send } from '@/core/request/request';
import { replaceTable } from '../database';
import { type Row, taskList } from '../tables';

const tasks: Endpoint<object | null> = {
  address: 'download/tasklist',
  patience: 20_000,
  failure: null,
};

/** Replaces the tasks with the server's; without an answer they stay. */
export async function checkTaskListOnline() {
  if (!(await isNetworkConnection())) return;
  const answer = await send(tasks, undefined, async (response) => (response.ok ? jsonReply<object>(response) : null));
  const reply = recordIn<ApiReply>(answer);
  if (!reply || ![0, 200].includes(statusOf(reply))) return;
  // If there are no tasks, the server may leave the list out.
  const rows = listIn<Row<typeof taskList>>(reply.data ?? []);
  if (rows) await replaceTable(taskList, rows);
}
