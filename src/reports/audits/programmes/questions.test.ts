import { answersByRows, settingKind } from './questions';
import type { AuditRow } from './rows';

const questions = [
  { id: 1, name: 'Theo gói?' },
  { id: 2, name: 'Thay đổi?' },
];
const row = (more: Partial<AuditRow>) => ({ itemId: 1, displayRef: 'PRODUCT', upload: 0, ...more }) as AuditRow;
const mark = { itemId: -1, displayRef: 'NOCHANGE' };

test.each<[string, Partial<AuditRow>[], steered: (boolean | null)[], others: (boolean | null)[]]>([
  ['nothing', [{}], [true, null], [null, null]],
  ['an answer that was taken back', [{ kpi3: -1 }], [true, null], [null, null]],
  ['an answer', [{ kpi3: 0 }], [true, true], [null, null]],
  ['a replacement', [{ kpi3: 1, target: -1 }], [false, true], [null, null]],
  ['a fault', [{ kpi3: 1, target: -1, displayRef: 'ISSUE' }], [true, true], [null, null]],
  ['no change', [mark], [true, false], [null, null]],
  ['what was sent', [{ upload: 1, havePack: 'NO,YES' as never }], [false, true], [false, true]],
  ['no change, sent', [{ ...mark, upload: 1, havePack: 'YES,NO' as never }], [true, false], [true, false]],
])('the answers that follow from rows with %s', (_, rows, steered, others) => {
  const answers = [true, false].map((isSteered) => answersByRows(questions, rows.map(row), isSteered));
  expect(answers).toEqual([steered, others]);
});

test.each([
  [null, undefined],
  ['null', undefined],
  ['R', 'answers'],
  ['Cửa hàng có trưng bày?', 'question'],
  ['[{"id":1,"name":"Theo gói?"}]', 'list'],
])('the setting %s is read as %s', (setting, kind) => expect(settingKind(setting)).toBe(kind));
