import { listIn } from '../format/read';
import { checkNetwork } from '../network/network';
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

/** A form of a store. */
export interface AdhocForm extends FormNow {
  webUrl: string;
  /** Sent with the answers, as `publicKey`. */
  accessKey: string;
  /** 0: a web form; 1: a form of the application; 2: such a form, answered. */
  inApp: 0 | 1 | 2;
  /** The questions of a form of the application. */
  formData: string;
  createDate: string;
}

interface AdhocPhoto {
  fileName: string;
  shopCode: string | number;
  fileBase64: string;
  /** YYYYMMDD. */
  photoDate: number;
}

const unreachable = (error: Error): ApiReply => {
  plainAlert(JSON.stringify({ message: error.message }));
  return { statusId: 0, data: [] };
};
/** The user has not asked for these forms, so a failure shows no message. */
const formNow: Endpoint<ApiReply | null> = { address: 'download/formnow', failure: null };
const formCompleted: Endpoint<ApiReply> = {
  address: 'download/formcompleted',
  patience: 30_000,
  failure: unreachable,
};
/** Without a reply, the forms that were loaded last are shown. */
const formList: Endpoint<ApiReply | null> = { address: 'download/formlist', patience: 30_000, failure: null };
/** If no answer came, the reply is the `failure` below, which has no status. */
export const formAnswers: Endpoint<Partial<ApiReply>> = {
  method: 'POST',
  address: 'upload/corvaneform',
  failure: { messager: 'Lỗi' },
};
const answerPhoto: Endpoint<Partial<ApiReply>> = { ...formAnswers, address: 'upload/corvanephoto' };

const listOf = <Item>(reply: ApiReply | null) => (statusOf(reply) === 200 && listIn<Item>(reply?.data)) || [];

/** The forms that are due; none without a network. */
export const GetFormNow = async () => ((await checkNetwork()) ? listOf<FormNow>(await request(formNow)) : []);

/** The completions of a form; an empty list while the employee has not sent it. */
export const GetFormStatus = async (formId: number) => listOf(await request(formCompleted, { headers: { formId } }));

/** The forms of a store; undefined when they did not arrive. */
export async function GetCorvaneForm(ShopId = 0): Promise<AdhocForm[] | undefined> {
  const reply = await request(formList, { headers: { ShopId } });
  if (statusOf(reply) === 200) return listOf(reply);
  if (reply) plainAlert(JSON.stringify(reply));
}

export const SubmitImageAdhocSurvey = (body: AdhocPhoto) => request(answerPhoto, { body });
