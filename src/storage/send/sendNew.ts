// Sends what the server would enter twice if it were simply sent again: orders, sales, requests, installations.
import { dayjs } from '@/core/format/dates';
import { listIn } from '@/core/format/read';
import { checkNetwork, noNetwork } from '@/core/network/network';
import { alertWarning, MessageInfo, optionConfirm } from '@/core/overlay/dialogs';
import { ToastError } from '@/core/overlay/toasts';
import type { Answer } from '@/core/request/ask';
import { requestTimeout } from '@/core/request/timing';
import { readDraft, removeDraft, writeDraft } from '../drafts/drafts';
import { once } from './once';

export interface NewPlan<Item> {
  /** Identifies the form, for example by store and day. Must not contain anything that the user can correct. */
  name: string;
  items: readonly Item[];
  /** Identifies an item within its form, even after it was changed. Not needed for a form with a single item. */
  id?: (item: Item) => string | number | null | undefined;
  /** The item as the user knows it, with its amounts: "Tivi 32 (12)". */
  nameOf: (item: Item) => string;
  /** The item has no content any more, such as a quantity that was cleared, so there is nothing left to correct. */
  isEmpty?: (item: Item) => boolean;
  /**
   * Asks the server for items that got no answer. Returns, for each of them, the server's rows that may be this item,
   * as texts for the user. Returns undefined if the server does not tell. Compare by numbers and codes: the server may
   * spell names differently, so a name only excludes rows of another product. `days` (YYYY-MM-DD) has the day on which
   * each item was sent.
   */
  find?: (sent: readonly Item[], days: readonly string[]) => Promise<readonly (readonly string[])[] | undefined>;
  /** There can be only one such item. If the server has it, it counts as accepted. */
  isOnly?: true;
  /** A warning for the question whether to send an `isOnly` item again, shown while nobody knows if it has arrived. */
  risk?: string;
  /** Saves that the server has these items. Called before the rest is sent, since the application may end meanwhile. */
  settled?: (items: Item[]) => Promise<unknown>;
  /** Returns one answer per item, or one for all of them. */
  send: (items: readonly Item[]) => Promise<readonly Answer[] | Answer>;
}

interface FormPlan<Item> extends Omit<NewPlan<Item>, 'items' | 'id'> {
  item: Item;
}

/** An item that was sent and got no answer. */
interface Try<Item> {
  id: string | number | null;
  item: Item;
  day: string;
}

export interface Sent<Item> extends Answer {
  item: Item;
  /** The server has the item, although no send was answered. If it was changed since, `isAccepted` is false. */
  isFound?: true;
}

/**
 * Sends new items without entering any twice. Items that get no answer are remembered, and the next send first asks the
 * server for them. Colleagues may have entered the same, so the user decides whether a row is theirs. Returns what
 * became of each item, or undefined if nothing was done. If the server has an item as it was before a change, the user
 * is told and has to correct it.
 */
export async function sendNew<Item>(plan: NewPlan<Item>): Promise<Sent<Item>[] | undefined> {
  const { started, outcome } = once(`NEW ${plan.name}`, () => go(plan));
  // The send that is already running may be for other items, so its outcome says nothing about these.
  return started ? outcome : undefined;
}

/**
 * Like `sendNew`, for a form that is a single item. Also returns undefined if the server has the item as it was before
 * a change.
 */
export async function sendNewForm<Item>({ item, ...plan }: FormPlan<Item>): Promise<Sent<Item> | undefined> {
  const [answer] = (await sendNew<Item>({ ...plan, items: [item] })) ?? [];
  return answer?.isFound && !answer.isAccepted ? undefined : answer;
}

const todayText = () => dayjs().format('YYYY-MM-DD');
const tryOf = <Item>({ id }: NewPlan<Item>, item: Item): Try<Item> => ({
  id: id?.(item) ?? null,
  item,
  day: todayText(),
});

const draftOf = (name: string) => `SENT ${name}`;
const triesIn = async <Item>(name: string) => listIn<Try<Item>>(await readDraft(draftOf(name))) ?? [];

/**
 * The items of a form that were sent and got no answer. A check that asks the server must not refuse them as
 * duplicates.
 */
export const unanswered = async <Item>(name: string) => (await triesIn<Item>(name)).map(({ item }) => item);

async function go<Item>(plan: NewPlan<Item>) {
  if (!(await checkNetwork())) return void ToastError(noNetwork);
  const draft = draftOf(plan.name);
  const before = await triesIn<Item>(plan.name);
  const looked = before.length ? await settle(plan, before) : { settled: [], remaining: plan.items };
  if (!looked) return undefined;

  const { settled, remaining } = looked;
  /** Remembers the tries whose items are still in the form and not accepted yet. */
  const keep = (tries: readonly Try<Item>[], sent: readonly Sent<Item>[]) => {
    const taken = sent.filter(({ isAccepted }) => isAccepted).map(({ item }) => item);
    const waiting = plan.items.filter((item) => !taken.includes(item)).map((item) => tryOf(plan, item).id);
    const open = [...before, ...tries].filter(({ id }) => waiting.includes(id));
    return open.length ? writeDraft(draft, open) : removeDraft(draft);
  };
  const current = remaining.map((item) => tryOf(plan, item));
  if (remaining.length) await plan.settled?.(settled.filter(({ isAccepted }) => isAccepted).map(({ item }) => item));
  // Saved before the send, because the application may end before the answers come. An item with a `risk` is sent even
  // when the phone's storage is full: twice is better than never.
  if (!(await keep(current, settled)) && !plan.risk) return undefined;
  const answers = remaining.length ? await send(plan, remaining) : [];
  const all = [...settled, ...answers];
  await keep(
    current.filter((_, index) => answers[index]?.isLost),
    all,
  );
  return all.length ? all : undefined;
}

const has = (rows: readonly string[]) => `Hệ thống đã có: ${rows.join(', ')}`;
const found = <Item>(item: Item, text: string, isAccepted = true): Sent<Item> => ({
  isAccepted,
  isLost: false,
  isFound: true,
  text,
  item,
});

async function look<Item>({ find }: NewPlan<Item>, tries: readonly Try<Item>[]) {
  if (!find) return undefined;
  const went = tries.map(({ item }) => item);
  const days = tries.map(({ day }) => day);
  // On a bad network the user does not wait longer than this.
  return requestTimeout(20_000, find(went, days), () => new Error('too late')).catch(() => undefined);
}

async function send<Item>(plan: NewPlan<Item>, items: readonly Item[]): Promise<Sent<Item>[]> {
  const answers = [await plan.send(items)].flat();
  const sent = items.map((item, index) => ({ ...((answers[index] ?? answers[0]) as Answer), item }));
  const mayStand = plan.isOnly && sent.some(({ isLost }) => isLost);
  const listed = mayStand
    ? await look(
        plan,
        items.map((item) => tryOf(plan, item)),
      )
    : undefined;
  return sent.map((one, index) => {
    const rows = listed?.[index];
    return one.isLost && rows?.length ? found(one.item, has(rows)) : one;
  });
}

/**
 * Says that the last send got no answer. If that was on another day, the text gives the date, because what was sent
 * then may only look the same.
 */
function silenceOf(tries: readonly Pick<Try<unknown>, 'day'>[]) {
  const days = [...new Set(tries.map(({ day }) => day))].filter((day) => day !== todayText());
  const when = days.length ? ` (${days.map((day) => dayjs(day).format('DD/MM/YYYY')).join(', ')})` : '';
  return `Lần gửi trước${when} không có phản hồi.`;
}

const listOf = (title: string, names: readonly string[]) => [`${title}:`, ...names].join('\n');

/**
 * The server's rows that were found for several tries, each row once. Rows with equal texts can't be told apart, so a
 * text appears as often as in the try that found it most often.
 */
function rowsIn(found: readonly (readonly string[])[]) {
  const rows: string[] = [];
  for (const names of found) {
    const known = [...rows];
    for (const name of names) {
      const index = known.indexOf(name);
      if (index < 0) rows.push(name);
      else known.splice(index, 1);
    }
  }
  return rows;
}

/**
 * Finds out which earlier tries have arrived. Returns the items that are settled and those still to send, or undefined
 * if the user goes back.
 */
async function settle<Item>(plan: NewPlan<Item>, before: readonly Try<Item>[]) {
  const { items, nameOf, isOnly } = plan;
  // The same item may have been sent several times.
  const tries = [...new Map(before.map((one) => [JSON.stringify(one), one])).values()];
  const listed = await look(plan, tries);
  const rowsByTry = listed ?? tries.map(({ item }) => [nameOf(item)]);
  const there = tries.filter((_, index) => rowsByTry[index]?.length);
  const rows = rowsIn(rowsByTry);
  if (!there.length) return { settled: [], remaining: items };
  if (listed && isOnly) return { settled: items.map((item) => found(item, has(rows))), remaining: [] };

  const known = listOf(listed ? 'Hệ thống đã có' : 'Chưa rõ hệ thống đã nhận hay chưa', rows);
  const said = `${silenceOf(there)}\n\n${known}`;
  const triesOf = (item: Item) => there.filter(({ id }) => id === tryOf(plan, item).id);
  const again = items.filter((item) => triesOf(item).length);
  if (!again.length) {
    MessageInfo(said);
    return { settled: [], remaining: items };
  }
  // If a row may be any of several items, or there are more items than rows, maybe only some have arrived, so the user
  // is asked about each.
  const isDoubtful = Math.max(rowsByTry.flat().length, again.length) > rows.length;
  const questions = listed && isDoubtful ? again.map((item) => [item]) : [again];
  const kept: Item[] = [];
  for (const asked of questions) {
    const choice = await choose(plan, `${said}\n\n${listOf('Sắp gửi', asked.map(nameOf))}`, !!listed);
    if (!choice) return undefined;
    if (choice === 'there') kept.push(...asked);
  }
  return { settled: settledOf(plan, kept, there), remaining: items.filter((item) => !kept.includes(item)) };
}

const more = 'Gửi thêm';
const notSent = 'Chưa gửi, vì khác lần gửi trước';
const howOn = `Hãy bỏ phần hệ thống đã có. Phần còn lại nếu cần thì gửi lại và chọn "${more}".`;

/**
 * The outcome of items that the user says have arrived. One that was changed since is not accepted, and the user is
 * told so.
 */
function settledOf<Item>({ nameOf, isEmpty }: NewPlan<Item>, items: readonly Item[], there: readonly Try<Item>[]) {
  const went = there.map(({ item }) => JSON.stringify(item));
  const changed = items.filter((item) => !isEmpty?.(item) && !went.includes(JSON.stringify(item)));
  if (changed.length) alertWarning(`${listOf(notSent, changed.map(nameOf))}\n\n${howOn}`);
  return items.map((item) => (changed.includes(item) ? found(item, notSent, false) : found(item, has([nameOf(item)]))));
}

/** "Already there" is offered only if the server has listed something, or if there is no way to ask it. */
const choose = <Item>({ find, isOnly, risk }: NewPlan<Item>, text: string, isListed: boolean) =>
  new Promise<'there' | 'again' | undefined>((resolve) => {
    const mayKnow = isListed || !find;
    const advice = isOnly ? risk : 'Nên thử lại khi mạng tốt hơn.';
    optionConfirm('Chú ý', mayKnow || !advice ? text : `${text}\n\n${advice}`, [
      ...(mayKnow ? [{ text: 'Đã có, không gửi lại', action: () => resolve('there') }] : []),
      { text: mayKnow ? more : 'Gửi lại', action: () => resolve('again') },
      { text: 'Quay lại', action: () => resolve(undefined), style: 'cancel' },
    ]);
  });
