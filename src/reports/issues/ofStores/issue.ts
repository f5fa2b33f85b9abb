import { ConvertDateFromInt, dayjs, today } from '@/core/format/dates';
import { removeDuplicate } from '@/core/format/lists';
import { isOn, listIn } from '@/core/format/read';
import type { IssueAnswer, IssueData, IssueItem, IssueNote, IssuePhoto } from '@/storage/issues/ofStores/issues';

/** A state that issues can have. */
export interface IssueStatusTab {
  id: number;
  nameVN: string | null;
}

export interface Issues {
  statuses: IssueStatusTab[];
  issues: IssueItem[];
  /** The names of the types. */
  types: string[];
}

export const issuesIn = ({ dataTab, dataIssue, dataHashtag }: IssueData): Issues => ({
  statuses: listIn<IssueStatusTab>(dataTab) ?? [],
  issues: listIn<IssueItem>(dataIssue) ?? [],
  types: (listIn<{ nameVN: string }>(dataHashtag) ?? []).map(({ nameVN }) => nameVN),
});

/** Sorts the issues by store, and there from the oldest to the newest. */
export const byStore = (issues: readonly IssueItem[]) =>
  issues.toSorted(
    (one, other) => Number(other.shopId) - Number(one.shopId) || Number(one.reportDate) - Number(other.reportDate),
  );

/** The ids of the states that the application knows. */
export const known = { raised: 1, followed: 2, solved: 3, closed: 4 };

export const isEditable = ({ isEditItem }: IssueItem) => isOn(isEditItem);
export const isEnded = ({ issueStatus }: IssueItem) => issueStatus === known.solved || issueStatus === known.closed;

export const typesOf = ({ issueType }: Pick<IssueItem, 'issueType'>) =>
  String(issueType ?? '')
    .split(',')
    .map((type) => type.trim())
    .filter(Boolean);

export const dateOf = ({ reportDate }: IssueItem) =>
  ConvertDateFromInt(reportDate || today(), 'YYYYMMDD', 'YYYY-MM-DD');

/** The photos of several lists, each only once. */
export const photosIn = (...lists: unknown[]) =>
  removeDuplicate(
    lists.flatMap((list) => listIn<IssuePhoto>(list) ?? []),
    'photoPath',
  );

export const notesOf = ({ issueComments }: IssueItem) => listIn<IssueNote>(issueComments) ?? [];
export const answersOf = ({ noteFeedBack }: IssueNote) => listIn<IssueAnswer>(noteFeedBack) ?? [];

/** Counts each note, and one more for each note that is answered. */
export const countComment = (issue: IssueItem) =>
  notesOf(issue).reduce((count, note) => count + (answersOf(note).length ? 2 : 1), 0);

const withNotes = (issue: IssueItem, notes: IssueNote[]): IssueItem => ({
  ...issue,
  issueComments: JSON.stringify(notes),
  typeSend: 'ANSWER',
});

export const withNote = (issue: IssueItem, note: IssueNote): IssueItem => ({
  ...withNotes(issue, [...notesOf(issue), note]),
  issueStatus: note.noteStatus,
});

/** An answer leaves the state of the issue as it is. */
export const withAnswer = (issue: IssueItem, answer: IssueAnswer): IssueItem =>
  withNotes(
    issue,
    notesOf(issue).map((note) =>
      note.guiid === answer.guiidNote ? { ...note, noteFeedBack: JSON.stringify([...answersOf(note), answer]) } : note,
    ),
  );

/** The state that a note gives an issue if the user chooses none. */
export const nextStatus = ({ issueStatus }: IssueItem) => (issueStatus === known.raised ? known.followed : issueStatus);

const written = 'YYYY-MM-DD HH:mm:ss';
export const momentNow = () => dayjs().format(written);

/** How long ago something was written, in words. */
export function sinceThen(moment: string): string {
  const time = dayjs(moment, written);
  return time.isValid() ? time.fromNow() : '';
}
