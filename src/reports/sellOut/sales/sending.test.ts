import { Insert, query, UpGradeDB } from '@/storage/database';
import { SellOutInsert } from '@/storage/sellOut/sales';
import { menulist } from '@/storage/tables';
import { hasEntries } from '@/storage/visits/reportState';
import { noteInStore } from './sending';

test("a sale that is entered elsewhere keeps the store's own report waiting until it is sent", async () => {
  await UpGradeDB();
  await Insert(menulist, [{ id: 12, byShop: 1, pageName: 'sellout' }]);
  const visit = { workId: 7, shopId: 5, workDate: 20270101 };
  const isWaiting = async () => {
    await noteInStore({ ...visit, reportId: 90 });
    return hasEntries({ ...visit, reportId: 12 });
  };
  await SellOutInsert({ ...visit, productId: 1, quantity: 1, upload: 0 });
  expect(await isWaiting()).toBe(true);
  await query('UPDATE sellOut SET upload = 1');
  expect(await isWaiting()).toBe(false);
});
