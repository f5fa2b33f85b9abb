// The checks before an important step are lists of small rules. They run in order until one of them stops.
import { OnTime } from '../clock/clock';
import { navigationRef } from '../navigation/navigation';
import { checkNetwork, noNetwork } from '../network/network';
import { confirm, Message, MessageAcept, MessageAction, MessageInfo } from '../overlay/dialogs';
import { ToastError } from '../overlay/toasts';

type GoOn = () => void;
type Tell = (text: string, goOn: GoOn, title?: string) => void;

/** The ways to tell the user why a check stopped. `goOn` runs at once, or when the user agrees. */
const voices = {
  info: (text: string, goOn: GoOn, title?: string) => {
    MessageInfo(text, ...(title ? [title] : []));
    goOn();
  },
  /** Shown at the top if it has a title. */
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

/** What a stopped check is about, for a screen that brings it into view. */
export interface Place {
  row?: object;
  /** The column of the row. */
  field?: string;
  /** The key of a category. */
  category?: string;
  /** The code of a photo group. */
  group?: string;
}

/** What happens when a check stops. An empty record stops without a message. */
export interface Stop {
  text?: string;
  /** The title of the dialog or toast; `question` and `proposal` ignore it. */
  title?: string;
  /** By default an information dialog. */
  by?: Voice;
  at?: Place;
  /** Asks the user for a reason. */
  note?: readonly [kind: string, title: string];
  /** Opens the screen on which something has to be done first. */
  route?: readonly [name: string, params?: object];
  /** Anything else that follows. */
  next?: () => unknown;
}

/** Returns a `Stop`, or a falsy value if all is well. */
export type Check<Facts = void> = (facts: Facts) => Promise<Stop | Nothing> | Stop | Nothing;
// biome-ignore lint/suspicious/noConfusingVoidType: a check may end without returning a value
export type Nothing = void | undefined | null | false | 0 | '';

/** Checks in the order in which they run; false is one that is switched off. */
export type Checks<Facts = void> = readonly (Check<Facts> | false)[];

/** How the screen asks for a reason and brings a place into view. */
interface Ways {
  askNote?: (kind: string, title: string) => unknown;
  showPlace?: (place: Place) => void;
}

/** Runs the checks in order and returns whether all passed. If one stops, tells the user what its `Stop` says. */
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

/** Like `runChecks`, but only returns the first stop; undefined if all checks pass. */
export async function firstStop<Facts>(checks: Checks<Facts>, facts: Facts): Promise<Stop | undefined> {
  for (const check of checks) {
    const stop = check !== false && (await check(facts));
    if (stop) return stop;
  }
}

/** Makes a check from a function that returns what is wrong. The text is shown as a toast. */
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

/** The phone's clock must be right; otherwise `OnTime` tells the user. */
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
