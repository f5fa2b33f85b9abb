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

/** An issue of a store. Members that are not listed here are sent back, too, except when the user edits the issue. */
export interface IssueItem {
  shopId: number | null;
  shopNameVN?: Text;
  /** Identifies the issue. Its photos have it as their `guid`. */
  guiid: string;
  noteIssue: Text;
  noteSolution: Text;
  /** The names of its types, separated by commas. */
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
  /** The state that the note gave the issue. */
  noteStatus: number;
  guiid: string;
  /** Only notes with 1 are shown. */
  status: number;
  /** JSON: the answers to it. */
  noteFeedBack: Text;
  imageComment?: IssuePhoto[];
}

export interface IssueAnswer extends Author {
  answerContent: string;
  answerDate: string;
  /** The `guiid` of the note that is answered. */
  guiidNote: string;
  guiidAnswer: string;
  status: number;
  imageAnswer?: IssuePhoto[];
}

/** The photos that were taken for an issue, a note or an answer. `isUnsent` leaves out those that the server has. */
export const GetPhotosIssue = (shopId: Value, photoDate: Value, reportId: Value, guid: Value, isUnsent = false) =>
  photosOf({ shopId, photoDate, reportId, guid, ...(isUnsent && { unsent: 'record' }) });

/** JSON texts. */
export interface IssueData {
  /** The states that an issue can have. */
  dataTab?: Text;
  dataIssue?: Text;
  /** The types that an issue can have. */
  dataHashtag?: Text;
}

/** Returns the issues of a store, or of all the user's stores, or an error text if the request fails. */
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
  /** The photos that the server does not have yet. */
  photos?: PhotoInfo[];
  /** False: the store's report stays open. */
  task?: false;
  /** Shown before the server's reason for a refusal. */
  refusal?: string;
}

/**
 * Sends an issue with its changes. Returns whether it was accepted, and tells the user if not. If no answer comes, the
 * lists load again to see what the server has.
 */
export async function IssueReportUpload(issue: IssueItem, visit: ReportVisit, sending: Sending = {}): Promise<boolean> {
  const { photos = [], task, refusal = '' } = sending;
  const told = { refused: (text: string) => MessageInfo(refusal + text, 'Lỗi') };
  const { isAccepted, isLost } = await sendReport({ ...upload, task, told }, visit, () => ({ data: issue, photos }));
  if (isLost) emit('RELOAD_DATA_ISSUE');
  return isAccepted;
}
