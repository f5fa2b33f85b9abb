import { confirm } from '@/core/overlay/dialogs';
import { eraseDatabases } from '@/platform/sqlite/index.fake';
import { Insert, query, UpGradeDB } from '@/storage/database';
import { products, sellIn } from '@/storage/tables';
import { hasEntries, noteEntry } from '@/storage/visits/reportState';
import { sendLines } from './sendLines';

jest.mock('@/core/overlay/dialogs');
jest.mock('@/core/overlay/toasts');

const visit = { shopId: 5, workDate: 20270101, reportId: 12 };
const line = (productId: number) => ({ ...visit, productId, quantityValue: 3, orderNo: 'HD1', isUploaded: 0 });

test('a line that arrived without an answer is not ordered twice', async () => {
  eraseDatabases();
  await UpGradeDB();
  jest.spyOn(console, 'log').mockReturnValue();
  jest.mocked(confirm).mockResolvedValue(false);
  await Insert(
    products,
    [1, 2].map((productId) => ({ productId, productName: `Tivi ${productId}` })),
  );
  const ordered: number[] = [];
  let answers = ['refuses', 'is lost', 'accepts'];
  let asked = 0;
  globalThis.fetch = async (address, options) => {
    if (String(address).includes('sellin/list')) {
      asked++;
      const order = (id: number) => ({ orderNo: 'HD1', productName: `Tivi ${id}`, quantityValue: 3 });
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
});
