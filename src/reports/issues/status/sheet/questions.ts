import type { Question } from '@/inputs/question';
import type { IssueGroupOption, IssueStatusOption } from './choices';
import type { Entry } from './entry';

type Asked = Question<Partial<Entry>>;

const nameOf = (name: string | null | undefined) => name || 'NONE';

function choice(key: 'statusIssueId' | 'groupIssueId', label: string, entry: Entry, choices: Choice[]): Asked {
  return {
    kind: 'choice',
    key,
    label,
    choices,
    // Some servers write a number as a text.
    value: choices.filter(({ code }) => String(code) === String(entry[key])),
    write: (pressed) => (pressed as Choice).change,
  };
}

interface Choice {
  code: number;
  itemName: string;
  isColor?: string | null;
  change: Partial<Entry>;
}

export const statusQuestion = (entry: Entry, states: readonly IssueStatusOption[]) =>
  choice(
    'statusIssueId',
    'Trạng thái',
    entry,
    states.map(({ IssueStatus, ItemName, ColorCode }) => ({
      code: IssueStatus,
      itemName: nameOf(ItemName),
      isColor: ColorCode,
      change: { statusIssueId: IssueStatus, statusIssueName: ItemName ?? null },
    })),
  );

/** Choosing another group replaces the questions. A second press on the same group keeps the answers. */
export const groupQuestion = (entry: Entry, groups: readonly IssueGroupOption[]) =>
  choice(
    'groupIssueId',
    'Loại vấn đề',
    entry,
    groups.map(({ GroupIssueId, ItemName, FilterList }) => ({
      code: GroupIssueId,
      itemName: nameOf(ItemName),
      change:
        GroupIssueId === entry.groupIssueId
          ? {}
          : { groupIssueId: GroupIssueId, groupIssueName: ItemName ?? null, issueByGroup: FilterList ?? null },
    })),
  );

export const noteQuestion = ({ issueNote }: Entry): Asked => ({
  kind: 'text',
  key: 'issueNote',
  label: 'Nội dung',
  placeholder: 'Nhập vấn đề',
  isLong: true,
  value: issueNote,
  write: (text) => ({ issueNote: text }),
});

export const commentQuestion = ({ issueComments }: Entry): Asked => ({
  kind: 'text',
  key: 'issueComments',
  label: 'Ghi chú (Nếu có)',
  placeholder: 'Nhập ghi chú',
  isLong: true,
  value: issueComments,
  write: (text) => ({ issueComments: text }),
});
