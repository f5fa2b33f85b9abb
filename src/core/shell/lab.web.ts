import type { Cases } from '@/platform/cases';
import { sqliteCases } from '@/platform/sqlite/conformance';

// What browser flows reach as `lab`: only their build loads this file.
const lab = {
  /** The cases that each platform module has to pass, played by `e2e/cases.ts`. */
  cases: { sqlite: sqliteCases } satisfies Record<string, Cases>,
};

Object.assign(globalThis, { lab });
