import { writeSync } from 'node:fs';
import process from 'node:process';

/** Ends the run at the first fault, because later ones mostly follow from it. */
export function fail(fault: string): never {
  writeSync(2, `${fault}\n`);
  process.exit(1);
}
