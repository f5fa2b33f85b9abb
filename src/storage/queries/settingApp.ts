import { createTableNow, query, Store, seedMissing } from '../database';
import { settingapp } from '../tables';

const settings = [
  { id: 3, name: 'sort list MENU', nameVN: 'hiển thị danh sách Menu', status: 0 },
  { id: 4, name: 'sort list KPI', nameVN: 'hiển thị danh sách KPI', status: 0 },
];

/** Makes the table of small settings with its rows. */
export async function addTableSettingApp() {
  await createTableNow(await Store(), settingapp);
  await seedMissing(settingapp, settings, ['id']);
}

/** Row 4 is how the report menu of a store is shown: 1 as a list, 0 as a grid. */
export async function updateSettingBy(id: number, status: number) {
  await addTableSettingApp();
  await query('UPDATE settingapp SET status = ? WHERE id = ?', [status, id]);
}
