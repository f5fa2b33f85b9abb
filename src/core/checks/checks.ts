// Checks that come before something important are lists of small rules. They run in order, and the first that stops
// ends them.
import { OnTime } from '../clock/clock';
import { navigationRef } from '../navigation/navigation';
import { checkNetwork, noNetwork } from '../network/network';
import { confirm, Message, MessageAcept, MessageAction, MessageInfo } from '../overlay/dialogs';
import { ToastError } from '../overlay/toasts';

type GoOn = () => void;

/** How the user reads why things stop. What follows comes at once, or when they agree. */
const voices = {
  info: (text: string, goOn: GoOn) => {
    MessageInfo(text);
    goOn();
  },
  toast: (text: string, goOn: GoOn) => {
    ToastError(text);
    goOn();
  },
  notice: (text: string, goOn: GoOn) => {
    ToastError(text, 'Thông báo', 'top');
    goOn();
  },
  /** With "Huỷ" and "Ok". */
  question: (text: string, goOn: GoOn) => Message('Thông báo', text, goOn),
  /** With "Huỷ" and "Đồng ý". */
  proposal: MessageAction,
  /** With "Đồng ý" alone. */
  order: (text: string, goOn: GoOn) => MessageAcept('Thông báo', text, goOn),
};
export type Voice = keyof typeof voices;

/** What comes in place of going on. An empty record: the check has told the user itself. */
export interface Stop {
  text?: string;
  /** An information dialog unless given. */
  by?: Voice;
  /** A reason is asked for. */
  note?: readonly [kind: string, title: string];
  /** Something is to be done first on another screen. */
  route?: readonly [name: string, params?: object];
  /** Anything else that follows. */
  next?: () => unknown;
}

/** Answers nothing when all is well. */
export type Check<Facts = void> = (facts: Facts) => Promise<Stop | Nothing> | Stop | Nothing;
// biome-ignore lint/suspicious/noConfusingVoidType: a check may end without an answer
type Nothing = void | undefined | null | false | 0 | '';

/** Runs the checks in order, and answers whether all passed; `askNote` is how a reason is asked for here. */
export async function runChecks<Facts>(
  checks: readonly Check<Facts>[],
  facts: Facts,
  askNote?: (kind: string, title: string) => unknown,
): Promise<boolean> {
  const stop = await firstStop(checks, facts);
  if (!stop) return true;
  const { text, by = 'info', note, route, next } = stop;
  const goOn = () => {
    if (note) askNote?.(...note);
    if (route) navigationRef.navigate(...(route as [string, object?]));
    next?.();
  };
  if (text) voices[by](text, goOn);
  else goOn();
  return false;
}

/** The rules alone: why things do not go on. */
export async function firstStop<Facts>(checks: readonly Check<Facts>[], facts: Facts): Promise<Stop | undefined> {
  for (const check of checks) {
    const stop = await check(facts);
    if (stop) return stop;
  }
}

/** There must be a network. */
export const online =
  (by: Voice, text = noNetwork): Check<unknown> =>
  async () =>
    !(await checkNetwork()) && { text, by };

/** The phone's clock must be right; what is wrong is told with the two times. */
export const clockIsRight: Check<unknown> = () =>
  new Promise((resolve) =>
    OnTime(
      () => resolve(undefined),
      () => resolve({}),
    ),
  );

/** The user must agree. */
export const agrees =
  (title: string, text: string, yes = 'Ok', no = 'Huỷ'): Check<unknown> =>
  async () =>
    !(await confirm(title, text, yes, no)) && {};
