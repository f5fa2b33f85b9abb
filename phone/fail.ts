import { writeSync } from 'node:fs';
import process from 'node:process';

/** Ends the run, because what follows a fault mostly comes from it. An error that nobody catches does the same. */
export function fail(fault: string): never {
  writeSync(2, `${fault}\n`);
  process.exit(1);
}
