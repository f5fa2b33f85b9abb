/*
 * Tests the check and the questions of a form on a single line that each case varies. The first
 * table is about missing values, the second about missing photos, and the last test about what a
 * typed number writes back.
 */
import { firstStop } from '@/core/checks/checks';
import { type FormLine, type FormSettings, isComplete, questionsOf } from './form';

/**
 * The names count from 1, so an empty second value is reported as 'Mục 2'.
 */
const entries = (...values: string[]) =>
  JSON.stringify(values.map((ItemValue, index) => ({ ItemName: `Mục ${index + 1}`, ItemValue })));
const line = (more: Partial<FormLine>): FormLine => ({ Id: 2, ItemName: 'Kệ', Code: 7, ItemValue: '0', ...more });

// Only the line with the `Id` 1 is judged by its entries; others need an `ItemValue` of their own,
// even if their entries are filled. The text '0' counts as a value.
test.each<[Partial<FormLine>, string | undefined]>([
  [{}, undefined],
  [{ ItemValue: '' }, 'Chưa nhập dữ liệu Kệ'],
  [{ ItemValue: null, NumberValue: 2, FilterList: entries('1', '2') }, 'Chưa nhập dữ liệu Kệ'],
  [{ Id: 1, FilterList: entries('1', '') }, 'Chưa nhập dữ liệu Kệ - Mục 2'],
  [{ Id: 1, ItemValue: null, FilterList: entries('1', '0') }, undefined],
])('the refusal of a line with %j: %s', async (more, fault) => {
  expect((await firstStop([isComplete], { rows: [line(more)], photos: [], settings: {} }))?.text).toBe(fault);
});

const photos = (...types: string[]) => types.map((photoType) => ({ photoType }));

// The line has the `Code` 7, so a photo of type 8 counts for it only with `checkByCode`: 0/1
// without it, 1/2 with it. Without `limitPhoto` one photo is enough.
test.each<[FormSettings, string[], string | undefined]>([
  [{}, [], undefined],
  [{ isCheckImage: 1 }, ['8'], 'Chưa chụp hình "của Kệ" báo cáo (0/1)'],
  [{ isCheckImage: '1', limitPhoto: 2 }, ['7'], 'Chưa chụp đủ hình "của Kệ" của báo cáo (1/2)'],
  [{ isCheckImage: 1, checkByCode: 1, limitPhoto: 2 }, ['8'], 'Chưa chụp đủ hình của báo cáo (1/2)'],
  [{ isCheckImage: 1, checkByCode: 1 }, ['8'], undefined],
])('the refusal with the settings %j and photos of the types %j: %s', async (settings, types, fault) => {
  const form = { rows: [line({ ImageItem: 1 })], photos: photos(...types), settings };
  expect((await firstStop([isComplete], form))?.text).toBe(fault);
});

test('an entry keeps its text as it was typed', () => {
  const asked = line({ NumberValue: 2, FilterList: entries('1', '2') });
  // `NumberValue` 2 gives a question for each entry in their order, so the second one writes to
  // 'Mục 2' and leaves 'Mục 1' as it was.
  const [, second] = questionsOf(asked, { key: 'photos', kind: 'photos', value: [], sources: [], add: jest.fn() });
  const changed = second?.kind === 'number' && second.write('1 200');
  expect(changed).toEqual({ FilterList: entries('1', '1 200') });
});
