import type { BrowserContext, Page } from 'playwright-core';
import type { FieldServer } from '../fieldserver/server.ts';

export interface Phone {
  /** A phone-sized page, with a fake camera and a position at the centre of the demonstration city. */
  page: Page;
  context: BrowserContext;
  /** Opens the application of an edition, by default "demo". */
  open: (edition?: string) => Promise<void>;
  /** Saves a screenshot of the page in `dist-shots/`. */
  shot: (name: string) => Promise<void>;
}

export interface Stage extends Phone {
  /** The flow's own field server. */
  server: FieldServer;
  /** Adds the phone of another user. */
  another: () => Promise<Phone>;
}

export interface Flow {
  title: string;
  run: (stage: Stage) => Promise<void>;
  /**
   * The Vietnamese time at which the flow begins, for its phones and its field server: "YYYY-MM-DD HH:mm", by default
   * now.
   */
  begin?: string;
}

export const flow = (title: string, run: Flow['run'], begin?: string): Flow => ({ title, run, begin });
