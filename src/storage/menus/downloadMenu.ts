/*
 * Fetches the menu rows from the server and swaps them in for the whole stored `menulist`.
 */
import { listIn } from '@/core/format/read';
import { type ApiReply, statusOf } from '@/core/request/reply';
import { type Endpoint, request } from '@/core/request/request';
import { replaceTable } from '../database';
import { menulist, type Row } from '../tables';

const menus: Endpoint<ApiReply> = { address: 'download/listMenu', failure: { statusId: 0 } };

export const APPDOWNLOAD = {
  /** Replaces the menus with the server's; without an answer they stay. */
  async downloadMenu() {
    const reply = await request(menus);
    // A status other than 200 gives false. An empty array is truthy, so it would still replace the
    // table.
    const rows = statusOf(reply) === 200 && listIn<Row<typeof menulist>>(reply.data);
    if (rows) await replaceTable(menulist, rows);
  },
};
