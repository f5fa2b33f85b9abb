/*
 * Checks that each employee gets a database file of their own, and that `Store` follows the
 * signed-in employee from call to call. It also checks that a failed opening does not send writes
 * to the file used before.
 */
import { keyValue } from '@/platform/keyValue';
import * as sqlite from '@/platform/sqlite';
import { posm } from '../tables';
import { CreateDb, GetdbId, Insert, onDatabaseInUse, query, Store } from '.';

// Keeps the real module, but wraps `openDatabase` so that a test can make a single opening fail.
jest.mock('@/platform/sqlite', () => {
  const actual = jest.requireActual('@/platform/sqlite');
  return { ...actual, openDatabase: jest.fn(actual.openDatabase) };
});

const signIn = async (employeeId: string) => {
  await CreateDb(employeeId);
  await keyValue.set('EmployeeId', employeeId);
};

test.each([
  ['42', '', 'data_42.db'],
  ['42', 'gln', 'trk_42.db'],
  ['../42', '', 'data_..%2F42.db'],
  ['', '', 'tempdata.db'],
])('employee "%s" of the edition "%s" has the file %s', async (employeeId, edition, file) => {
  process.env.EXPO_PUBLIC_EDITION = edition;
  let name = '';
  // The file's prefix is chosen while the module loads, so each edition needs a fresh copy.
  // `keyValue` is required inside too, so that both share one module registry.
  await jest.isolateModulesAsync(async () => {
    await require('@/platform/keyValue').keyValue.set('EmployeeId', employeeId);
    name = await require('./employeeFile').GetdbId();
  });
  process.env.EXPO_PUBLIC_EDITION = '';
  expect(name).toBe(file);
});

test('each employee has a database, and finds it again', async () => {
  await signIn('1');
  expect(await Insert(posm, [{ id: 1 }])).toBe(1);
  await signIn('2');
  expect(await GetdbId()).toBe('data_2.db');
  expect(await query('SELECT id FROM posm')).toEqual([]);
  await signIn('1');
  expect(await query('SELECT id FROM posm')).toEqual([{ id: 1 }]);
});

test('if a database cannot be opened, every operation fails instead of reaching the previous database', async () => {
  await signIn('1');
  await Store();
  await keyValue.set('EmployeeId', '3');
  jest.spyOn(console, 'log').mockReturnValue();
  const inUse = jest.fn();
  onDatabaseInUse(inUse);
  // Only the next opening fails. The later `signIn('1')` opens the real file again.
  jest.mocked(sqlite.openDatabase).mockRejectedValueOnce(new sqlite.DatabaseInUseError('held'));
  expect(await Insert(posm, [{ id: 2 }])).toEqual({ err: new sqlite.DatabaseInUseError('held') });
  expect(inUse).toHaveBeenCalledTimes(1);
  await signIn('1');
  expect(await query('SELECT id FROM posm WHERE id = 2')).toEqual([]);
});
