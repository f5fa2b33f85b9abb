/*
 * Puts one line at a time through `isComplete` and compares the text of the refusal; undefined
 * means that the line passes.
 */
import { firstStop } from '@/core/checks/checks';
import { type ApproachLine, isComplete } from './lines';

// An optional line may stay empty. A required one may hold 0 unless its `ref_Id` is positive,
// which raises the minimum to 1.
test.each<[Partial<ApproachLine>, string | undefined]>([
  [{ numberValue: null }, undefined],
  [{ isRequired: 1, numberValue: null, ref_Id: 1 }, 'Ban phải nhập đầy đủ thông tin bắt buộc: Khách'],
  [{ isRequired: 1, numberValue: 0, ref_Id: 0 }, undefined],
  [{ isRequired: 1, numberValue: 0, ref_Id: 1 }, 'Ban phải nhập thông tin : Khách lớn hơn 0'],
  [{ isRequired: 1, numberValue: 1, ref_Id: 1 }, undefined],
])('the refusal of a line with %j: %s', async (line, text) => {
  const rows = [{ name: 'Khách', ...line } as ApproachLine];
  expect((await firstStop([isComplete], { rows }))?.text).toBe(text);
});
