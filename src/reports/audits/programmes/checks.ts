import { type Check, type Checks, online, type Stop } from '@/core/checks/checks';
import { phrase } from '@/core/format/text';
import type { PhotoInfo } from '@/core/state/types';
import type { PhotoGroup } from '@/photos/report/groups';
import { missingPhotos } from '@/photos/report/minimums';
import type { Answer, checkItemsAuditDisplay, checkResAuditDisplay } from '@/storage/audits/programmes/answers';
import type { Programme, ProgrammeItem } from '@/storage/audits/programmes/programmes';
import { isAdded } from '@/storage/audits/programmes/uploadAuditDisplay';
import { sureToSend } from '../../kit/rules/usual';
import { type Answers, type AuditQuestion, answerTo, HAS_CHANGED, HAS_PACK, isReplacement } from './questions';
import { keyOf } from './rows';

/** What the checks look at. */
export interface AuditFacts {
  programme: Programme;
  questions: readonly AuditQuestion[];
  answers: Answers;
  note: string;
  /** In an audit by groups, the newest first. */
  rows: readonly Answer[];
  items: readonly ProgrammeItem[];
  /** The items that lack their serial, text or count. */
  incomplete: Awaited<ReturnType<typeof checkItemsAuditDisplay>>;
  incompleteAdded: Awaited<ReturnType<typeof checkResAuditDisplay>>;
  photos: readonly PhotoInfo[];
  /** The kinds of photos that are required. */
  kinds: readonly PhotoGroup[];
  /** The user can add replacements, and the answers to `HAS_PACK` and `HAS_CHANGED` follow from the rows. */
  isSteered: boolean;
}

type AuditCheck = Check<AuditFacts>;

export const fieldOf = ({ id, name }: AuditQuestion) => `question ${id} ${name}`;
export const noteField = 'note';

/** A reason needs 10 characters. `missing` is the refusal if there is none. */
const noteFault = (note: string, missing: string): Stop | undefined => {
  const text = note ? note.length < 10 && 'Vui lòng nhập lý do nhiều hơn 10 ký tự.' : missing;
  return text ? { text, at: { field: noteField } } : undefined;
};

/** Names every kind of photo that is short, and then the fault that `rest` finds. */
const photosAnd =
  (rest: (facts: AuditFacts) => Stop | undefined): AuditCheck =>
  (facts) => {
    const missing = missingPhotos(facts.photos, { groups: facts.kinds, by: 'is' }).map(({ group, needed }) => ({
      text: phrase`Vui lòng chụp đủ số lượng hình cho: ${group?.nameVN} (${needed} tấm )`,
      at: { group: group?.code },
    }));
    const [first, ...more]: Stop[] = [...missing, rest(facts)].filter((stop) => stop !== undefined);
    return first && { ...first, text: [first, ...more].map(({ text }) => text).join('\n') };
  };

const wayOut: Checks<unknown> = [sureToSend, online('info')];

export const groupChecks: Checks<AuditFacts> = [
  photosAnd(({ questions: [question], answers: [answer], note }) => {
    if (!question || answer) return;
    if (answer === false) return noteFault(note, 'Vui lòng nhập lý do khi bạn chọn cửa hàng không trưng bày theo gói.');
    return { text: `Bạn chưa chọn câu trả lời ( ${question.name} ?)`, at: { field: fieldOf(question) } };
  }),
  ...wayOut,
];

export const categoryChecks: Checks<AuditFacts> = [
  ({ rows }) => !rows.length && { text: 'Bạn chưa làm báo cáo.' },
  ...wayOut,
];

/**
 * Whether the display has changed since the last audit. A programme that does not ask this counts as changed if it has
 * not been audited this month or, with `isSteered`, if an item is answered.
 */
function hasChanged({ programme, questions, answers, rows, isSteered }: AuditFacts) {
  const answer = answerTo(HAS_CHANGED, questions, answers);
  if (answer !== undefined) return answer === true;
  return programme.visit === 0 || (isSteered && rows.some(({ kpi3 }) => kpi3 !== null && kpi3 !== -1));
}

const ifChanged =
  (check: AuditCheck): AuditCheck =>
  (facts) =>
    hasChanged(facts) && check(facts);

const unfinished = (group: string | null, name: string | null, hint = '') =>
  phrase`${group}: Bạn chưa làm xong cho item: \n${name}${hint}`;

const hintsOfItems: Record<string, string> = {
  PRODUCT: "\n( Nếu chọn 'Có' bạn phải nhập IMEI.)",
};
const otherItems = "\n( Nếu chọn 'Có' bạn phải nhập số lượng, số lượng > 0 )";
const hintsOfAdded: Record<string, string> = {
  PRODUCT: '\n( Bạn phải nhập IMEI )',
  POSM: '\n( Bạn phải nhập số lượng, số lượng > 0 )',
  ISSUE: '\n( Vui lòng nhập vấn đề. )',
};

const itemsAreComplete: AuditCheck = ({ incomplete: [item] }) =>
  item && {
    text: unfinished(item.refName, item.itemName, hintsOfItems[item.refName ?? ''] ?? otherItems),
    at: { row: { key: keyOf({ displayRef: item.refName, itemId: item.id }) } },
  };

const addedAreComplete: AuditCheck = ({ incompleteAdded: [row] }) =>
  row && {
    text: unfinished(row.displayRef, row.kpi4Name, hintsOfAdded[row.displayRef ?? '']),
    at: { row: { key: keyOf({ ...row, target: -1 }) } },
  };

const isYes = ({ kpi3 }: Answer) => kpi3 === 1;

const nameOf = (row: Answer, items: AuditFacts['items']) =>
  row.kpi4Name || (items.find(({ id }) => id === row.itemId)?.itemName ?? null);

const newestSerialIsWhole: AuditCheck = ({ rows, items }) => {
  const row = rows.find((one) => one.displayRef === 'PRODUCT' && isYes(one));
  if (!row || String(row.kpi2 ?? '').length >= 5) return;
  return {
    text: unfinished(row.displayRef, nameOf(row, items), '\n( Bạn phải nhập IMEI'),
    at: { row: { key: keyOf(row) } },
  };
};

export const typeOfItem = (programme: Programme, { displayRef, itemId }: Partial<Answer>) =>
  `Audit_${programme.id}_${displayRef}_${itemId}`;

/** A pack that is not displayed needs replacements and a reason. Otherwise there must be no replacements. */
function packFault({ rows, note }: AuditFacts, question: AuditQuestion, answer?: boolean | null): Stop | undefined {
  const at = { field: fieldOf(question) };
  const hasReplacement = rows.some(isReplacement);
  if (answer !== false) {
    const text = `Bạn đã thêm PRODUCT(POSM) thay thế, vui lòng tick chọn không cho câu hỏi: ${question.name} (Hoặc bạn xoá các mục đã thêm)`;
    return hasReplacement ? { text, at } : undefined;
  }
  const text = `Bạn chưa thêm PRODUCT(POSM) thay thế. Vui lòng tick chọn có cho câu hỏi: \n${question.name}`;
  if (!hasReplacement) return { text, at };
  return noteFault(note, 'Vui lòng nhập lý do khi cửa hàng không trưng bày theo gói.');
}

/** Each item that is answered with yes needs a photo. */
function photoFault({ programme, rows, items, photos }: AuditFacts): Stop | undefined {
  const isBare = (row: Answer) => !photos.some(({ photoType }) => photoType === typeOfItem(programme, row));
  const row = rows.find((one) => isYes(one) && isBare(one) && nameOf(one, items));
  return (
    row && {
      text: phrase`${row.displayRef}: Vui lòng chụp hình cho (${nameOf(row, items)})`,
      at: { row: { key: keyOf(row) } },
    }
  );
}

/**
 * Checks the questions in order. A later fault replaces an earlier one, but a fault about a pack that is not displayed
 * is returned at once.
 */
function questionFault(facts: AuditFacts): Stop | undefined {
  let found: Stop | undefined;
  for (const [index, question] of facts.questions.entries()) {
    const answer = facts.answers[index];
    if (question.id === HAS_PACK) {
      const fault = packFault(facts, question, answer);
      if (fault && answer === false) return fault;
      found = fault ?? found;
    }
    if (question.id === HAS_CHANGED && answer && facts.isSteered) found = photoFault(facts) ?? found;
  }
  return found;
}

export const packChecks: Checks<AuditFacts> = [
  ({ rows }) => rows.some((row) => row.upload === 1 && !isAdded(row)) && { text: 'Bạn đã gửi báo cáo.' },
  ({ questions, answers }) => {
    const open = questions.find(({ question }, index) => answers[index] === null && question !== '');
    return open && { text: `Bạn chưa chọn câu trả lời cho câu hỏi: \n${open.name}`, at: { field: fieldOf(open) } };
  },
  ifChanged(({ rows }) => !rows.length && { text: 'Bạn chưa làm báo cáo' }),
  ifChanged(itemsAreComplete),
  ifChanged(addedAreComplete),
  ifChanged(newestSerialIsWhole),
  ifChanged(photosAnd(questionFault)),
  (facts) =>
    !hasChanged(facts) &&
    facts.programme.visit === 0 && {
      text: 'Tháng này bạn chưa gửi báo cáo cho gói trưng bày này, vui lòng tích chọn CÓ (Có thay đổi gì so với lần trước không?), sau đó làm báo cáo và chụp hình đầy đủ.',
      at: { field: facts.questions.filter(({ id }) => id === HAS_CHANGED).map(fieldOf)[0] },
    },
  ...wayOut,
];
