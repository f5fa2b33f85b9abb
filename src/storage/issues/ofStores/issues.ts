import { emit } from '@/core/events/events';
import type { Flag } from '@/core/format/read';
import { MessageInfo } from '@/core/overlay/dialogs';
import type { ApiReply } from '@/core/request/reply';
import type { PhotoInfo } from '@/core/state/types';
import type { SqlValue } from '@/platform/sqlite';
import { photosOf } from '../../photos/photoReads';
import { askByShop, type ReportFilter } from '../../rawReports/loaders';
import { type ReportVisit, sendReport, type Way } from '../../send/sendReport';

type Text = string | null;
type Value = SqlValue | undefined;

/** An issue of a store. It goes back to the server with all that came with it, also what has no name here. */
export interface IssueItem {
  shopId: number | null;
  shopNameVN?: Text;
  /** What tells it from all others; its photos carry it as `guid`. */
  guiid: string;
  noteIssue: Text;
  noteSolution: Text;
  /** The names of its types, between commas. */
  issueType: Text;
  issueStatus: number;
  typeSend?: 'CREATE' | 'EDIT' | 'CANCEL' | 'ANSWER';
  /** YYYYMMDD. */
  reportDate: number | null;
  /** JSON: its photos. */
  imageIssues?: Text;
  /** 1: the user may change and cancel it. */
  isEditItem?: Flag;
  /** JSON: its notes. */
  issueComments?: Text;
}

/** The photo of an issue, a note or an answer: its row, with the path at the server. */
export type IssuePhoto = Partial<PhotoInfo>;

interface Author {
  employeeId?: number;
  employeeName?: string;
  employeePhoto: Text;
}

export interface IssueNote extends Author {
  noteContent: string;
  /** "YYYY-MM-DD HH:mm:ss". */
  noteDate: string;
  /** What the issue became by it. */
  noteStatus: number;
  guiid: string;
  /** Only 1 is shown. */
  status: number;
  /** JSON: the answers to it. */
  noteFeedBack: Text;
  imageComment?: IssuePhoto[];
}

export interface IssueAnswer extends Author {
  answerContent: string;
  answerDate: string;
  /** The note. */
  guiidNote: string;
  guiidAnswer: string;
  status: number;
  imageAnswer?: IssuePhoto[];
}

/** The photos that were taken for an issue, a note or an answer; on request only those that the server does not have. */
export const GetPhotosIssue = (shopId: Value, photoDate: Value, reportId: Value, guid: Value, isUnsent = false) =>
  photosOf({ shopId, photoDate, reportId, guid, ...(isUnsent && { unsent: 'record' }) });

/** Each JSON. */
export interface IssueData {
  /** The states that an issue can have. */
  dataTab?: Text;
  dataIssue?: Text;
  /** The types. */
  dataHashtag?: Text;
}

/** The issues of a store, or of all stores of the user; an error text when they did not arrive. */
export async function GetDataIssueReport(filter: ReportFilter): Promise<{ data?: IssueData; error?: string }> {
  const { data, error, refusal } = await askByShop<IssueData>(filter);
  return data ? { data: data[0] ?? {} } : { error: error ?? refusal };
}

const upload: Way<ApiReply> = {
  endpoint: {
    method: 'POST',
    address: 'shops/issue/issueUpload',
    twice: true,
    failure: ({ message }) => ({ statusId: 500, messager: `Lỗi: ${message}` }),
  },
  body: (_, issue) => [issue],
};

interface Sending {
  /** The photos that go with it for the first time. */
  photos?: PhotoInfo[];
  /** False: it does not finish the report of the store. */
  task?: false;
  /** Stands before the server's reason. */
  refusal?: string;
}

/**
 * Sends what has become of an issue; answers whether the server took it, and tells the user when not. Without an answer
 * the lists look what it has.
 */
export async function IssueReportUpload(issue: IssueItem, visit: ReportVisit, sending: Sending = {}): Promise<boolean> {
  const { photos = [], task, refusal = '' } = sending;
  const told = { refused: (text: string) => MessageInfo(refusal + text, 'Lỗi') };
  const { isAccepted, isLost } = await sendReport({ ...upload, task, told }, visit, () => ({ data: issue, photos }));
  if (isLost) emit('RELOAD_DATA_ISSUE');
  return isAccepted;
}
