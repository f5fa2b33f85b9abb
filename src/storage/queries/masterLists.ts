import type { SqlValue } from '@/platform/sqlite';
import { query } from '../database';
import { masterList, type Row } from '../tables';

type MasterRow = Row<typeof masterList>;

/** A row of a configurable list. All its readers spell the members with a small letter first. */
export type ListRow = { [Column in keyof MasterRow as Uncapitalize<Column>]: MasterRow[Column] };

const names = Object.keys(masterList.columns).map(
  (name) => `${name} AS ${name.charAt(0).toLowerCase()}${name.slice(1)}`,
);

export const listRows = (condition: string, values: SqlValue[]) =>
  query<ListRow>(`SELECT ${names} FROM masterList WHERE ${condition}`, values);

export const getMasterlist = (listCode: string) => listRows('ListCode = ? ORDER BY Id', [listCode]);

/** The rows of one or more lists: "ReasonPOP", or "'ReasonPOP','DisplayArea'". */
export function GetByListCode(listCodes: string) {
  const codes = listCodes.split(',').map((code) => code.trim().replaceAll("'", ''));
  return listRows(`ListCode IN (${codes.map(() => '?')}) ORDER BY groupId, OrderBy`, codes);
}

/** The field rules of the sell-out form. */
export const getRequestSellout = () => listRows('ListCode = ? ORDER BY OrderBy', ['Sellout']);

/** Why material was not installed. */
export const getReasonPOP = () => getMasterlist('ReasonPOP');

/** The kinds of photo that an audit requires. */
export const getRequestPhotos = (auditId: number) => listRows('ListCode = ? AND Ref_Id = ?', ['CAMERA_AUDIT', auditId]);
