import { signedIn } from '@/core/session/record';
import { glnApp, ofEdition } from '@/editions/config';
import { type Database, DatabaseInUseError, openDatabase } from '@/platform/sqlite';

const prefix = ofEdition({ [glnApp]: 'trk_' }, 'data_');

const fileOf = (employeeId: string | number) => `${prefix}${encodeURIComponent(employeeId)}.db`;

/** The name of the signed-in employee's database file. */
export async function GetdbId(): Promise<string> {
  const employeeId = await signedIn();
  return employeeId ? fileOf(employeeId) : 'tempdata.db';
}

let inUse = false;
const whenInUse = new Set<() => void>();

/**
 * Calls the listener when another tab of the browser has locked the database, or at once if that has happened before.
 * Returns the function that removes the listener.
 */
export function onDatabaseInUse(listener: () => void) {
  whenInUse.add(listener);
  if (inUse) listener();
  return () => {
    whenInUse.delete(listener);
  };
}

async function open(name: string): Promise<Database> {
  try {
    return await openDatabase(name);
  } catch (error) {
    if (error instanceof DatabaseInUseError) {
      inUse = true;
      for (const listener of whenInUse) listener();
    }
    throw error;
  }
}

export const openFileOf = (employeeId: string | number) => open(fileOf(employeeId));

/** Replaces a database that could not be opened: every operation fails with the reason. */
function unopened(error: Error): Database {
  const fail = () => Promise.reject(error);
  return { exec: fail, all: fail, run: fail, write: fail, export: fail, close: fail };
}

let last: Promise<unknown> = Promise.resolve();

/**
 * Opens the signed-in employee's database. Callers get it in the order of their calls, so that writes keep their order.
 */
export function Store(): Promise<Database> {
  const database = last.then(GetdbId).then(open).catch(unopened);
  last = database;
  return database;
}
