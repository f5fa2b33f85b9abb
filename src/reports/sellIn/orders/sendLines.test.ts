import { optionConfirm } from '@/core/overlay/dialogs';
import { ToastSuccess } from '@/core/overlay/toasts';
import { _competitorId } from '@/editions/config';
import { eraseDatabases } from '@/platform/sqlite/index.fake';
import { Insert, query, UpGradeDB } from '@/storage/database';
import { products, sellIn, taskList } from '@/storage/tables';
import { hasEntries, noteEntry } from '@/storage/visits/reportState';
import { sendLines } from './sendLines';

jest.mock('@/core/overlay/dialogs');
jest.mock('@/core/overlay/toasts');

const visit = { shopId: 5, workDate: 20270101, reportId: 12 };
const line = (productId: number) => ({ ...visit, productId, quantityValue: 3, orderNo: 'HD1', isUploaded: 0 });

/** Answers the question with "the server has it". */
const isThere = () => jest.mocked(optionConfirm).mockImplementation((_, __, [there]) => there?.action?.());

test('a line that arrived without an answer is not ordered twice, and a corrected one stays open', async () => {
  eraseDatabases();
  await UpGradeDB();
  jest.spyOn(console, 'log').mockReturnValue();
  isThere();
  await Insert(
    products,
    [1, 2, 3, 4, 5].map((productId) => ({
      productId,
      productName: `Tivi LED ${productId}`,
      productCode: '',
      type: _competitorId,
    })),
  );
  const ordered: number[] = [];
  let answers = ['refuses', 'is lost', 'accepts'];
  let asked = 0;
  globalThis.fetch = async (address, options) => {
    if (String(address).includes('sellin/list')) {
      asked++;
      // The server writes names in its own way.
      const order = (id: number) => ({ productName: `LED ${id}`, quantityValue: 3 });
      return Response.json({ statusId: 200, data: ordered.map(order) });
    }
    const [answer, ...others] = answers;
    answers = others;
    if (answer === 'refuses') return Response.json({ status: 400 });
    const sent: { ProductId: number }[] = JSON.parse(JSON.parse(String(options?.body)).Details);
    ordered.push(...sent.map(({ ProductId }) => ProductId));
    if (answer === 'is lost') throw new Error('offline');
    return Response.json({ status: 200 });
  };
  await Insert(sellIn, [line(1)]);
  await noteEntry(visit);
  await sendLines(visit);
  await sendLines(visit);
  expect([ordered, asked]).toEqual([[1], 0]);

  await Insert(sellIn, [line(2)]);
  await sendLines(visit);
  expect([ordered, asked, await hasEntries(visit)]).toEqual([[1, 2], 1, false]);
  expect(await query('SELECT DISTINCT isUploaded FROM sellIn')).toEqual([{ isUploaded: 1 }]);

  await Insert(taskList, [{ ...visit, taskDone: 0 }]);
  answers = ['is lost', 'accepts'];
  await Insert(sellIn, [line(3), line(4)]);
  await noteEntry(visit);
  await sendLines(visit);
  // A line that is deleted and entered anew is still a correction of the first one.
  await query('DELETE FROM sellIn WHERE productId = 3');
  await Insert(sellIn, [{ ...line(3), quantityValue: 2 }]);
  jest.mocked(ToastSuccess).mockClear();
  await sendLines(visit);
  expect(jest.mocked(optionConfirm).mock.lastCall?.[1]).toContain('Hệ thống đã có:\nLED 3 (3)\nLED 4 (3)\n\n');
  expect([ordered, await hasEntries(visit)]).toEqual([[1, 2, 3, 4], true]);
  expect(ToastSuccess).not.toHaveBeenCalled();
  // The task is done, so that it does not stay open if the user deletes the corrected line.
  expect(await query('SELECT taskDone FROM taskList')).toEqual([{ taskDone: 1 }]);

  await Insert(sellIn, [line(5)]);
  await sendLines(visit);
  expect([ordered, await hasEntries(visit)]).toEqual([[1, 2, 3, 4, 5], true]);
  expect(await query('SELECT productId FROM sellIn WHERE isUploaded = 0')).toEqual([{ productId: 3 }]);
});
