// Bottom sheets. `registerSheet` returns a function that opens the sheet and resolves with its result.
import type { ComponentType } from 'react';
import { pushOverlay } from '@/core/overlay/overlay';
import { SheetFrame } from './SheetFrame';

export interface SheetProps<Payload = undefined, Result = unknown> {
  payload: Payload;
  close: (result?: Result) => void;
  /**
   * With true, the user can't close the sheet, for example during a send. A function is called instead of closing the
   * sheet when the user wants to leave.
   */
  hold: (how: boolean | (() => unknown)) => void;
}

interface SheetOptions {
  /** Only code closes it: no drag, tap outside or back button. */
  locked?: boolean;
  /** As high as the window. */
  full?: boolean;
  /** It is so low that a message at the upper edge doesn't move it, so its keys work also while the message opens. */
  staysPut?: boolean;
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

/** Returns the function that opens the sheet. `hideSheet` closes it from elsewhere by its id. */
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
    /**
     * Called when the user wants to leave. Returns whether the sheet closes, which is already so while it slides out.
     */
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
        staysPut: options.staysPut,
        onBack: () => options.locked || leave(),
        // The sheet is already off the screen, so don't wait until it has slid out.
        onGone: () => {
          close();
          end();
        },
      },
    );
  });
}
