import { listIn } from '@/core/format/read';
import type { PhotoInfo } from '@/core/state/types';
import { serverPath } from '@/storage/photos/address';
import { photosIn, type StatusIssueItem } from '../issue';

/** A question of the group about its issues. */
export interface IssueInputField {
  code: string;
  nameVN?: string | null;
  /** "text", "phone" or "select". */
  typeInput?: string | null;
  value?: string | null;
  /** JSON text of the chosen products. */
  dataSelect?: string | null;
  /** The field that takes a text for each chosen product, and its name; without a name there is none. */
  subInfo?: string | null;
  subInfoName?: string | null;
}

/** What the sheet holds of an issue. */
export interface Entry {
  issueNote: string | null;
  groupIssueId: number;
  groupIssueName: string | null;
  statusIssueId: number;
  statusIssueName: string | null;
  issueComments: string | null;
  /** JSON text of what the group asks, with the answers. An update does not carry it, and leaves them as they are. */
  issueByGroup?: string | null;
}

export const blank: Entry = {
  issueNote: null,
  groupIssueId: 0,
  groupIssueName: null,
  statusIssueId: 1,
  statusIssueName: 'Chờ xử lý',
  issueComments: null,
  issueByGroup: null,
};

export const entryOf = (issue: StatusIssueItem): Entry => ({
  issueNote: issue.noteIssue ?? null,
  groupIssueId: issue.groupIssueId,
  groupIssueName: issue.groupIssueName ?? null,
  statusIssueId: issue.issueStatus,
  statusIssueName: issue.issueStatusName ?? null,
  issueComments: issue.issueComments ?? null,
});

export const inputsOf = ({ issueByGroup }: Entry) => listIn<IssueInputField>(issueByGroup) ?? [];

/** The entry with another answer to a question of its group. */
export function answered(entry: Entry, code: string, answer: Partial<IssueInputField>): Entry {
  const inputs = inputsOf(entry).map((input) => (input.code === code ? { ...input, ...answer } : input));
  return { ...entry, issueByGroup: JSON.stringify(inputs) };
}

const nameOf = ({ photoDate, photoPath }: PhotoInfo) => serverPath(photoDate, photoPath);

/** The photos that the server has of an issue, without those that still wait on the phone: a reply may have been lost. */
export function sentPhotos(issue: StatusIssueItem | undefined, waiting: readonly PhotoInfo[]): PhotoInfo[] {
  const names = new Set(waiting.map(nameOf));
  return photosIn(issue ?? {}).filter((photo) => !names.has(nameOf(photo)));
}

interface Sent {
  /** The listed one that is updated; nothing for a new one, whose store and day the server knows by the visit. */
  issue: StatusIssueItem | undefined;
  guid: string;
  entry: Entry;
  /** Those that go along. */
  photos: readonly PhotoInfo[];
}

/** An issue as it travels. */
export function recordOf({ issue, guid, entry, photos }: Sent) {
  const all = [...photos, ...sentPhotos(issue, photos)];
  return {
    guid,
    ...entry,
    imageIssueList: JSON.stringify(all),
    imageIssueLength: all.length,
    employeeId: issue?.employeeId ?? 0,
    shopId: issue?.shopId ?? 0,
    reportDate: issue?.reportDate ?? null,
    typeAction: issue ? 'UPDATE' : 'PLUS',
  };
}

/** The digits of a phone number that is typed: ten of them, while one that is pasted into an empty field may have more. */
export function phoneAfter(value: string | null | undefined, text: string): string {
  const digits = text.replaceAll(/\D/g, '');
  return value && digits.length > 10 ? value : digits;
}
