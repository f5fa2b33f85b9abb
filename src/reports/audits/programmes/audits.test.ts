import { Insert, UpGradeDB } from '@/storage/database';
import { auditDisplayItems, menulist } from '@/storage/tables';
import { programmesIn } from './audits';

test('a single list shows all programmes, and several lists divide them by their settings', async () => {
  await UpGradeDB();
  const settings = [null, 'R', 'Có trưng bày không?', '[{"id":1}]'];
  await Insert(
    auditDisplayItems,
    settings.map((fieldSetting, displayId) => ({ shopId: 5, displayId, itemName: 'Kệ', fieldSetting })),
  );
  // The questions of a survey are no audit.
  await Insert(auditDisplayItems, [{ shopId: 5, displayId: 9, productName: 'Câu hỏi' }]);
  const shown = async () => (await programmesIn('programmesKWB', 5)).map(({ id }) => id);
  await Insert(menulist, [{ id: 1, byShop: 1, pageName: 'programmesKWB' }]);
  expect(await shown()).toEqual([0, 1, 2, 3]);
  await Insert(menulist, [{ id: 2, byShop: 1, pageName: 'programmes' }]);
  expect(await shown()).toEqual([0, 3]);
});
