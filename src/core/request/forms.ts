import { plainAlert } from '../overlay/dialogs';
import { type ApiReply, statusOf } from './reply';
import { type Endpoint, request } from './request';

/** A survey that the server requires now. */
export interface FormNow {
  id: number;
  title: string;
  subTitle: string;
  guid: string;
  /** Address of the web form; it already has a query part. */
  publicUrl: string;
}

const unreachable = (error: Error): ApiReply<never[]> => {
  plainAlert(JSON.stringify({ message: error.message }));
  return { statusId: 0, data: [] };
};
const formNow: Endpoint<ApiReply<FormNow[]>> = { address: 'download/formnow', failure: unreachable };
const formCompleted: Endpoint<ApiReply<unknown[]>> = { address: 'download/formcompleted', failure: unreachable };

const listOf = <Item>(reply: ApiReply<Item[]>) => (statusOf(reply) === 200 && reply.data) || [];

/** The forms that are due. */
export const GetFormNow = async () => listOf(await request(formNow));

/** The completions of a form; an empty list while the employee has not sent it. */
export const GetFormStatus = async (formId: number) => listOf(await request(formCompleted, { headers: { formId } }));
