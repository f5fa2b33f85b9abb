import type { BrowserContext, Page } from 'playwright-core';
import type { FieldServer } from '../fieldserver/server.ts';

export interface Phone {
  /** A phone-sized page, with a fake camera and a position at the centre of the demonstration city. */
  page: Page;
  context: BrowserContext;
  /** Opens the application of an edition, "demo" unless named. */
  open: (edition?: string) => Promise<void>;
  /** Keeps a picture of the page under `dist-shots/`. */
  shot: (name: string) => Promise<void>;
}

export interface Stage extends Phone {
  /** The flow's own field server. */
  server: FieldServer;
  /** Somebody else's phone. */
  another: () => Promise<Phone>;
}

export interface Flow {
  title: string;
  run: (stage: Stage) => Promise<void>;
  /** When it begins in Vietnam, "YYYY-MM-DD HH:mm", for its phones and its field server; now unless set. */
  begin?: string;
}

export const flow = (title: string, run: Flow['run'], begin?: string): Flow => ({ title, run, begin });
