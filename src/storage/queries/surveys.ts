import { listIn } from '@/core/format/read';
import { request } from '@/core/request/request';
import type { SqlValue } from '@/platform/sqlite';
import { query } from '../database';
import { listRows } from './masterLists';

// The survey of a visit: groups of questions about some items.

const level = (id: string, name: string, condition = '', ...values: SqlValue[]) =>
  query<{ id: number; name: string | null }>(
    `SELECT DISTINCT ${id} AS id, ${name} AS name FROM masterList WHERE ListCode = 'CTSS' ${condition}`,
    values,
  );

export const getGroupSurveyCTSS = () => level('groupId', 'groupName');
/** The items of a group; of every group with 0. */
export const getSurveyCTSS = (groupId: number) => level('refId', 'refName', 'AND (?1 = 0 OR groupId = ?1)', groupId);
export const getQuestionSurveyCTSS = (groupName: string) => level('Ref_Id', 'ref_Name', 'AND groupName = ?', groupName);
export const getItemsSurveyCTSS = (groupName: string) =>
  listRows("ListCode = 'CTSS' AND groupName = ? ORDER BY Ref_Id", [groupName]);

export interface SurveyRecord {
  groupName: string;
  groupId: number;
  model: string;
  createDate: string;
  detail: string;
}

/** What a store answered on a day (YYYYMMDD); nothing when the server does not tell it. */
export const GetCTSSHistory = async (address: string, auditdate: number, shopid: number) =>
  listIn<SurveyRecord>(await request({ address, failure: null }, { headers: { shopid, auditdate } })) ?? null;
