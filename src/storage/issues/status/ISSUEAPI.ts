import { deliver } from '@/core/request/ask';
import type { ApiReply } from '@/core/request/reply';
import { type Endpoint, request } from '@/core/request/request';

const failure = ({ message }: Error): ApiReply => ({ statusId: 0, data: null, messager: message });
const reupdate: Endpoint<ApiReply> = { method: 'POST', address: 'issue/reupdate', failure };
const check: Endpoint<ApiReply> = { method: 'POST', address: 'issue/checkdataresend', twice: true, failure };

/** Asks the employees of some issues to update them again. */
export interface IssueReupdateRequest {
  /** JSON text of the issues. */
  jsonData: string;
  /** What the employees read. */
  messager: string;
  /** Their ids, with commas between them. */
  employeeList: string;
}

export const ISSUEAPI = {
  sendReupdateData: (body: IssueReupdateRequest) => deliver(reupdate, { body }),
  checkDataReupdate: (body: object) => request(check, { body }),
};
