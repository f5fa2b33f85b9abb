import { type ApiReply, statusOf } from '@/core/request/reply';
import { type Endpoint, request } from '@/core/request/request';
import { replaceTable } from '../database';
import { menulist, type Row } from '../tables';

const menus: Endpoint<ApiReply<Row<typeof menulist>[]>> = { address: 'download/listMenu', failure: { statusId: 0 } };

export const APPDOWNLOAD = {
  /** Replaces the menus with the server's; without an answer they stay. */
  async downloadMenu() {
    const reply = await request(menus);
    if (statusOf(reply) === 200) await replaceTable(menulist, reply.data ?? []);
  },
};
