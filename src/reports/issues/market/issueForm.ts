import type { RecordFacts } from '@/components/record/useRecordForm';
import type { Check } from '@/core/checks/checks';
import { removeDuplicate } from '@/core/format/lists';
import type { Question } from '@/inputs/question';
import type { MarketIssue } from '@/storage/issues/market/marketIssues';
import { getCategory } from '@/storage/queries/brands';
import { getMasterlist } from '@/storage/queries/masterLists';

export type Entry = Partial<MarketIssue>;
type Asked = Question<Entry>;

/** The lists from which the user chooses. */
export const loadLists = async () => ({
  categories: await getCategory(),
  issues: await getMasterlist('MARKETISSUE'),
  traffics: await getMasterlist('MARKETTRAFFIC'),
});
type Lists = Awaited<ReturnType<typeof loadLists>>;

const statuses = [
  { id: 0, name: 'Chưa xử lý' },
  { id: 1, name: 'Đã xử lý' },
];

interface Choice {
  id: number | null;
  name: string | null;
}

function choice(
  entry: Entry,
  key: 'categoryId' | 'optionId' | 'surveyDisplayId' | 'trafficId' | 'status',
  label: string,
  rows: readonly Choice[],
  write: (id: number, name: string) => Entry = (id) => ({ [key]: id }),
): Asked {
  const choices = rows.map(({ id, name }) => ({ code: id, itemName: name ?? '' }));
  return {
    key,
    kind: 'choice',
    label,
    choices,
    value: choices.filter(({ code }) => code === entry[key]),
    write: ({ code, itemName }) => write(Number(code), itemName),
  };
}

const note = (entry: Entry, key: 'content' | 'noteTraffic', label: string): Asked => ({
  key,
  kind: 'text',
  label,
  placeholder: 'nhập ghi chú',
  isLong: true,
  value: entry[key],
  write: (text) => ({ [key]: text }),
});

/** Choosing a category clears the other choices, but not the notes. */
const nothingElse: Entry = { optionId: null, surveyDisplayId: null, trafficId: null, status: null };

export function questionsOf(entry: Entry, { categories, issues, traffics }: Lists): Asked[] {
  const items = removeDuplicate(issues, 'ref_Id').map(({ ref_Id, ref_Name }) => ({ id: ref_Id, name: ref_Name }));
  const ofItem = issues.filter(({ ref_Id }) => ref_Id === entry.optionId);
  const questions: (Asked | false)[] = [
    choice(entry, 'categoryId', 'Ngành hàng', categories, (categoryId, categoryName) => ({
      ...nothingElse,
      categoryId,
      categoryName,
    })),
    choice(entry, 'optionId', 'Hạng mục', items, (optionId, optionName) => ({ optionId, optionName })),
    ofItem.length > 0 &&
      choice(entry, 'surveyDisplayId', 'Vấn đề', ofItem, (surveyDisplayId, surveyDisplayName) => ({
        surveyDisplayId,
        surveyDisplayName,
      })),
    !!entry.surveyDisplayId && entry.surveyDisplayName === 'Other' && note(entry, 'content', 'Ghi chú vấn đề'),
    choice(entry, 'trafficId', 'Mật độ khách hàng', traffics),
    choice(entry, 'status', 'Trạng thái', statuses),
    note(entry, 'noteTraffic', 'Ghi chú mật độ khách hàng'),
  ];
  return questions.filter((question) => question !== false);
}

const isChosen =
  (field: keyof Entry, what: string): Check<RecordFacts<Entry>> =>
  ({ entry }) =>
    !(Number(entry[field]) >= 1) && { text: `Bạn chưa chọn ${what}`, by: 'toast', at: { field } };

export const checks = [
  isChosen('categoryId', 'ngành hàng'),
  isChosen('optionId', 'hạng mục'),
  isChosen('surveyDisplayId', 'vấn đề'),
  isChosen('trafficId', 'mật độ khách hàng'),
];

export const issueOf = (entry: Entry, workId: number | undefined): MarketIssue => ({
  workId: workId ?? null,
  categoryId: entry.categoryId ?? null,
  categoryName: entry.categoryName ?? null,
  optionId: entry.optionId ?? null,
  optionName: entry.optionName ?? null,
  surveyDisplayId: entry.surveyDisplayId ?? null,
  surveyDisplayName: entry.surveyDisplayName ?? '',
  trafficId: entry.trafficId ?? null,
  noteTraffic: entry.noteTraffic ?? '',
  content: entry.content ?? '',
  status: entry.status ?? 0,
  guiId: '',
  upload: 0,
});
