import { listIn, recordIn } from '@/core/format/read';
import { textOf } from '@/core/request/reply';
import { type Endpoint, request } from '@/core/request/request';
import type { Id } from '@/storage/rawReports/rawReports';

/** What the server is to do with the edit session of a report. */
export const formMode = { begin: 1, look: 0, leave: -1 } as const;

interface SessionRequest {
  shopId: Id;
  reportId: Id;
  formMode: (typeof formMode)[keyof typeof formMode];
}

/** `jsonPhoto` holds the employee who edits the report. It is empty if that is nobody, or the user. */
export interface SessionRow {
  jsonPhoto?: unknown;
}

export interface Editor {
  TypeName: string | null;
  FullName: string | null;
  /** When the employee began to edit. */
  EditDate: string | null;
  Mobile: string | null;
}
export const editorIn = (row: SessionRow | undefined) => recordIn<Editor>(row?.jsonPhoto);

const byShop: Endpoint<object> = { address: 'display/byshop', failure: ({ message }) => ({ messager: message }) };

export const DISPLAY = {
  async GetDataDisplayByShop(
    session: SessionRequest,
    callback: (rows: SessionRow[] | null, error: string | null) => unknown,
  ) {
    const reply = await request(byShop, { headers: { ...session, typeReport: 'PRODUCT' } });
    const rows = listIn<SessionRow>(reply);
    await callback(rows ?? null, rows ? null : `Lỗi: ${textOf(reply)}`);
  },
};
