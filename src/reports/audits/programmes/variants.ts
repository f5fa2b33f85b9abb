import type { Checks } from '@/core/checks/checks';
import { listIn } from '@/core/format/read';
import { alertToast } from '@/core/overlay/toasts';
import type { WorkInfo } from '@/core/state/types';
import { ofEdition, sorvelApp } from '@/editions/config';
import type { RadioAnswer } from '@/inputs/RadioAnswers';
import {
  getAuditDisplayResult,
  getDisplayProgramResult,
  getSubCategoryNotes,
  insertDisplayLumoResult,
  insertDisplayResult,
} from '@/storage/audits/programmes/answers';
import {
  getItemsAuditDisplay,
  getItemsAuditDisplayRavenel,
  getItemsProgramDisplay,
  type Programme,
  type ProgrammeItem,
} from '@/storage/audits/programmes/programmes';
import { type AuditWay, ways } from '@/storage/audits/programmes/uploadAuditDisplay';
import { enteredValue } from '@/storage/visitRows/entered';
import type { AuditList } from './audits';
import { type AuditFacts, categoryChecks, groupChecks, packChecks } from './checks';
import { type AuditQuestion, oneQuestion, questionList } from './questions';
import { type AuditRow, rowsOf } from './rows';

/** What differs between the ways to audit a programme. */
export interface AuditVariant {
  /** Where the user chooses the programme. */
  list: AuditList;
  way: AuditWay;
  checks: Checks<AuditFacts>;
  questionsOf: (setting: string | null) => AuditQuestion[];
  /** The answers to `HAS_PACK` and `HAS_CHANGED` follow from the rows. */
  isSteered: boolean;
  itemsOf: (programme: Programme, visit: Partial<WorkInfo>) => Promise<ProgrammeItem[]>;
  load: (items: ProgrammeItem[], programme: Programme, visit: Partial<WorkInfo>) => Promise<AuditRow[]>;
  save: (row: AuditRow, values: Partial<AuditRow>) => Promise<unknown>;
}

/** A variant whose items are in groups, each with its own tab. */
export interface GroupVariant extends AuditVariant {
  /** The answers that an item offers. */
  answersOf: (row: AuditRow) => readonly RadioAnswer<number>[];
  secondHint: (setting: number) => string;
  /** The setting `kpi7` asks for a day; otherwise for photos. */
  hasDays: boolean;
  /** An item that is there needs its serial or count, and can have photos. */
  hasProof: boolean;
  notePlaceholder: string;
  adding: {
    /** True: the user adds products to the group. False: material. */
    isOfProducts: (group: string) => boolean;
    first: Partial<AuditRow>;
    /** What a refusal calls an item that is already there. */
    called: (group: string) => string;
  };
}

/** In one edition, the user can add items that are found in the store. */
export const mayAdd = ofEdition({ [sorvelApp]: true }, false);

const loadByGroup: AuditVariant['load'] = async (items, programme, visit) =>
  rowsOf(items, await getAuditDisplayResult(visit.workId ?? null, programme.id), programme, visit);

const kinds: [column: keyof AuditRow, kind: number][] = [
  ['kpi3', 3],
  ['kpi1', 1],
  ['kpi2', 2],
  ['kpi7', 7],
];
const saveByGroup: AuditVariant['save'] = (row, values) =>
  insertDisplayResult({ ...row, ...values }, kinds.find(([column]) => column in values)?.[1]);

const yesNo = (yes: string, no: string): RadioAnswer<number>[] => [
  { answer: 1, name: yes, color: 'success' },
  { answer: 0, name: no, color: 'danger' },
];
const isThere = yesNo('CÓ', 'KHÔNG');
const isDeployed: RadioAnswer<number>[] = [
  ...yesNo('Có', 'Không'),
  { answer: 2, name: '  Hết \n(Có triển khai nhưng đã hết)', color: 'warning' },
];

export const byGroup: GroupVariant = {
  list: 'programmes',
  way: ways.byGroup,
  checks: groupChecks,
  questionsOf: oneQuestion,
  isSteered: false,
  itemsOf: ({ id }) => getItemsAuditDisplayRavenel(id, '', ''),
  load: loadByGroup,
  save: saveByGroup,
  answersOf: () => isThere,
  secondHint: () => 'Vui lòng nhập số lượng',
  hasDays: true,
  hasProof: false,
  notePlaceholder: 'Nhập ghi chú ở đây',
  adding: {
    isOfProducts: (group) => group === 'PRODUCT',
    first: {},
    called: () => 'sản phẩm',
  },
};

export const byPack: GroupVariant = {
  list: 'programmesKWB',
  way: ways.byPack,
  checks: packChecks,
  questionsOf: questionList,
  isSteered: mayAdd,
  itemsOf: ({ id }, { shopId }) => getItemsAuditDisplay(id, '', '', shopId ?? 0),
  load(items, programme, visit) {
    const { fieldSetting } = programme;
    if (enteredValue(fieldSetting) && !listIn(fieldSetting)) alertToast('Không đọc được câu hỏi của chương trình');
    return loadByGroup(items, programme, visit);
  },
  save: saveByGroup,
  answersOf: ({ displayRef, target }) => {
    if (target === -1 || displayRef === 'ISSUE') return [];
    return displayRef === 'POSM' ? isDeployed : isThere;
  },
  secondHint: (setting) => (setting > 1 ? 'Nhập số lượng' : 'Nhập nội dung'),
  hasDays: false,
  hasProof: true,
  notePlaceholder: ' Nhập ghi chú ở đây',
  adding: {
    isOfProducts: (group) => !['POSM', 'ISSUE'].includes(group),
    first: { kpi3: 1 },
    called: (group) => group,
  },
};

export const byCategory: AuditVariant = {
  list: 'programmesByCategory',
  way: ways.byCategory,
  checks: categoryChecks,
  questionsOf: () => [],
  isSteered: false,
  itemsOf: ({ id }) => getItemsProgramDisplay(id),
  async load(items, programme, visit) {
    const workId = visit.workId ?? null;
    const answers = await getDisplayProgramResult(workId, programme.id);
    const notes = await getSubCategoryNotes(workId, programme.id);
    return rowsOf(items, answers, programme, visit).map((row) => ({
      ...row,
      displayComment:
        notes.find((note) => note.displayRef === row.displayRef && note.displaySubCat === row.displaySubCat)
          ?.displayComment ?? '',
    }));
  },
  save: (row, values) => insertDisplayLumoResult({ ...row, ...values }),
};
