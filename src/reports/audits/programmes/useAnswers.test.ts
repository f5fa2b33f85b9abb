import { act, renderHook } from '@testing-library/react-native';
import type { AuditRow } from './rows';
import { useAnswers } from './useAnswers';

const questions = [
  { id: 1, name: 'Theo gói?' },
  { id: 2, name: 'Thay đổi?' },
];
const item = { itemId: 1, displayRef: 'PRODUCT', upload: 0, kpi3: 1 } as AuditRow;
const noChange = { itemId: -1, displayRef: 'NOCHANGE', upload: 0 } as AuditRow;

test('an answer that follows from the rows ends with them, one that the user gave stays', async () => {
  const { result, rerender } = await renderHook((rows: AuditRow[]) => useAnswers(questions, rows, true), {
    initialProps: [item],
  });
  expect(result.current[0]).toEqual([true, true]);
  await rerender([{ ...item, kpi3: -1 }]);
  expect(result.current[0]).toEqual([true, null]);
  await rerender([noChange]);
  await act(() => result.current[1](1, true));
  await rerender([]);
  expect(result.current[0]).toEqual([true, true]);
});

test('answers to other questions stay when a sent programme is opened again', async () => {
  const all = [...questions, { id: 3, name: 'Khác?' }];
  const { result, rerender } = await renderHook((rows: AuditRow[]) => useAnswers(all, rows, true), {
    initialProps: [{ ...item, upload: 1, havePack: 'YES,YES,YES' } as never],
  });
  await rerender([item]);
  expect(result.current[0]).toEqual([true, true, true]);
});
