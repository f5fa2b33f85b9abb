// Checks that come before something important are lists of small rules. They run in order, and the first that stops
// ends them.
import { OnTime } from '../clock/clock';
import { navigationRef } from '../navigation/navigation';
import { checkNetwork, noNetwork } from '../network/network';
import { confirm, Message, MessageAcept, MessageAction, MessageInfo } from '../overlay/dialogs';
import { ToastError } from '../overlay/toasts';

type GoOn = () => void;
type Tell = (text: string, goOn: GoOn, title?: string) => void;

/** How the user reads why things stop. What follows comes at once, or when they agree. */
const voices = {
  info: (text: string, goOn: GoOn, title?: string) => {
    MessageInfo(text, ...(title ? [title] : []));
    goOn();
  },
  /** With a title it stands at the top. */
  toast: (text: string, goOn: GoOn, title?: string) => {
    ToastError(text, ...(title ? ([title, 'top'] as const) : []));
    goOn();
  },
  /** With "Huỷ" and "Ok". */
  question: (text: string, goOn: GoOn) => Message('Thông báo', text, goOn),
  /** With "Huỷ" and "Đồng ý". */
  proposal: (text: string, goOn: GoOn) => MessageAction(text, goOn),
  /** With "Đồng ý" alone. */
  order: (text: string, goOn: GoOn, title = 'Thông báo') => MessageAcept(title, text, goOn),
};
export type Voice = keyof typeof voices;

/** What a refusal is about, for a screen that brings it into view. */
export interface Place {
  row?: object;
  /** The column of the row. */
  field?: string;
  /** The key of a category. */
  category?: string;
  /** The code of a photo group. */
  group?: string;
}

/** What comes in place of going on. An empty record: the check has told the user itself. */
export interface Stop {
  text?: string;
  /** Of a dialog or a toast that only informs. */
  title?: string;
  /** An information dialog unless given. */
  by?: Voice;
  at?: Place;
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
export type Nothing = void | undefined | null | false | 0 | '';

/** Checks in their order; false stands for one that the settings switch off. */
export type Checks<Facts = void> = readonly (Check<Facts> | false)[];

/** How a screen does what may follow. */
interface Ways {
  askNote?: (kind: string, title: string) => unknown;
  showPlace?: (place: Place) => void;
}

/** Runs the checks in order, and answers whether all passed. */
export async function runChecks<Facts>(
  checks: Checks<Facts>,
  facts: Facts,
  { askNote, showPlace }: Ways = {},
): Promise<boolean> {
  const stop = await firstStop(checks, facts);
  if (!stop) return true;
  const { text, title, by = 'info', note, route, at, next } = stop;
  const goOn = () => {
    if (note) askNote?.(...note);
    if (route) navigationRef.navigate(...(route as [string, object?]));
    if (at) showPlace?.(at);
    next?.();
  };
  const tell: Tell = voices[by];
  if (text) tell(text, goOn, title);
  else goOn();
  return false;
}

/** The rules alone: why things do not go on. */
export async function firstStop<Facts>(checks: Checks<Facts>, facts: Facts): Promise<Stop | undefined> {
  for (const check of checks) {
    const stop = check !== false && (await check(facts));
    if (stop) return stop;
  }
}

/** A rule that answers what is wrong, as a check. */
export const hasNoFault =
  <Facts>(faultOf: (facts: Facts) => string | undefined): Check<Facts> =>
  (facts) => {
    const text = faultOf(facts);
    return !!text && { text, by: 'toast' };
  };

/** There must be a network. */
export const online =
  (by: Voice, text = noNetwork, title?: string): Check<unknown> =>
  async () =>
    !(await checkNetwork()) && { text, by, title };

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
