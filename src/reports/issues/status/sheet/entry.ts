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
  /**
   * The member of a chosen product that holds a further text, and the label of that text. Without both, there is none.
   */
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
  /**
   * The questions of the group with their answers, as a JSON text. An update leaves it out, so that the answers stay.
   */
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

/**
 * The photos that the server has of an issue. Those that are still unsent on the phone are left out: the server may
 * have them from a send whose answer was lost.
 */
export function sentPhotos(issue: StatusIssueItem | undefined, waiting: readonly PhotoInfo[]): PhotoInfo[] {
  const names = new Set(waiting.map(nameOf));
  return photosIn(issue ?? {}).filter((photo) => !names.has(nameOf(photo)));
}

interface Sent {
  /** The issue that is updated. Undefined for a new one, whose store and day the server takes from the visit. */
  issue: StatusIssueItem | undefined;
  guid: string;
  entry: Entry;
  /** The photos that are sent along. */
  photos: readonly PhotoInfo[];
}

/** Converts an issue to the form in which it is sent, with the members in the server's order. */
export function recordOf({ issue, guid, entry, photos }: Sent) {
  const all = [...photos, ...sentPhotos(issue, photos)];
  const { issueComments, issueByGroup, ...others } = entry;
  return {
    guid,
    ...others,
    imageIssueList: JSON.stringify(all),
    imageIssueLength: all.length,
    employeeId: issue?.employeeId ?? 0,
    shopId: issue?.shopId ?? 0,
    reportDate: issue?.reportDate ?? null,
    issueComments,
    issueByGroup,
    typeAction: issue ? 'UPDATE' : 'PLUS',
  };
}

/** The digits of a typed phone number, at most ten. Only a number that is pasted into an empty field may have more. */
export function phoneAfter(value: string | null | undefined, text: string): string {
  const digits = text.replaceAll(/\D/g, '');
  return value && digits.length > 10 ? value : digits;
}
