// Bottom sheets: `registerSheet` answers what opens one, which resolves with what closed it.
import type { ComponentType } from 'react';
import { pushOverlay } from '@/core/overlay/overlay';
import { SheetFrame } from './SheetFrame';

export interface SheetProps<Payload = undefined, Result = unknown> {
  payload: Payload;
  close: (result?: Result) => void;
  /**
   * While true only code closes it, as if it were locked: what it shows is on its way. A function hears in place of that
   * that the user wants to leave.
   */
  hold: (how: boolean | (() => unknown)) => void;
}

interface SheetOptions {
  /** Only code closes it: no drag, tap outside or back button. */
  locked?: boolean;
  /** As high as the window. */
  full?: boolean;
  onBeforeShow?: () => void;
  onClosed?: (result: unknown) => void;
}

interface OpenSheet {
  id: string;
  close: (result?: unknown) => void;
}

const open: OpenSheet[] = [];

/** A payload that may be undefined may be left out. */
type Opener<Payload, Result> = (
  ...how: undefined extends Payload ? [payload?: Payload, more?: SheetOptions] : [payload: Payload, more?: SheetOptions]
) => Promise<Result | undefined>;

/** By its id `hideSheet` closes it from elsewhere. */
export function registerSheet<Payload, Result>(
  id: string,
  Body: ComponentType<SheetProps<Payload, Result>>,
  usual?: SheetOptions,
): Opener<Payload, Result> {
  return (...[payload, more]) => openSheet(id, Body, payload as Payload, { ...usual, ...more });
}

/** Closes the newest sheet of an id, or the newest of all. */
export function hideSheet(id?: string, result?: unknown) {
  open.findLast((sheet) => !id || sheet.id === id)?.close(result);
}

function openSheet<Payload, Result>(
  id: string,
  Body: ComponentType<SheetProps<Payload, Result>>,
  payload: Payload,
  options: SheetOptions,
): Promise<Result | undefined> {
  options.onBeforeShow?.();
  return new Promise((resolve) => {
    let closing = false;
    let closed = false;
    let held: Parameters<SheetProps['hold']>[0] = false;
    let answer: unknown;
    let slideOut: ((done: () => void) => void) | undefined;

    const end = () => {
      if (closed) return;
      closed = true;
      remove();
      options.onClosed?.(answer);
      resolve(answer as Result | undefined);
    };
    const close = (result?: unknown) => {
      if (closing) return;
      closing = true;
      answer = result;
      open.splice(open.indexOf(sheet), 1);
      slideOut ? slideOut(end) : end();
    };
    /** Answers whether the user may. While it slides out there is nothing to ask any more. */
    const leave = () => {
      if (closing) return true;
      if (!held) close();
      else if (held !== true) held();
      return !held;
    };
    const hold: SheetProps['hold'] = (how) => {
      held = how;
    };
    const sheet = { id, close };
    open.push(sheet);
    const remove = pushOverlay(
      <SheetFrame
        locked={options.locked}
        full={options.full}
        onClose={leave}
        onSlideOut={(slide) => {
          slideOut = slide;
        }}
      >
        <Body payload={payload} close={close} hold={hold} />
      </SheetFrame>,
      {
        onBack: () => options.locked || leave(),
        // Its window went, perhaps while it slid out.
        onGone: () => {
          close();
          end();
        },
      },
    );
  });
}
