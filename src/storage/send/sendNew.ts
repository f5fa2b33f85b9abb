// What the server would enter twice: orders, sales, requests, installations. All else simply goes again.
import { dayjs } from '@/core/format/dates';
import { listIn } from '@/core/format/read';
import { checkNetwork, noNetwork } from '@/core/network/network';
import { alertWarning, MessageInfo, optionConfirm } from '@/core/overlay/dialogs';
import { ToastError } from '@/core/overlay/toasts';
import type { Answer } from '@/core/request/ask';
import { readDraft, removeDraft, writeDraft } from '../drafts/drafts';
import { once } from './once';

export interface NewPlan<Item> {
  /** The form and whom it is for, such as the store and the day of a visit: nothing that can be corrected. */
  name: string;
  items: readonly Item[];
  /** Tells an item from the others of its form, however it is changed; without it there is one. */
  id?: (item: Item) => string | number | null | undefined;
  /** How the user knows it, with its amounts: "Tivi 32 (12)". */
  nameOf: (item: Item) => string;
  /**
   * Asks the server for what went, and answers for each what may be it, in the server's words. It compares numbers and
   * codes only: the server may write names in its own way. Nothing when it does not tell. `days` (YYYY-MM-DD) tell when
   * each left.
   */
  find?: (sent: readonly Item[], days: readonly string[]) => Promise<readonly (readonly string[])[] | undefined>;
  /** The server takes one: what it has stands. */
  isOnly?: true;
  /** Answers for each item. */
  send: (items: readonly Item[]) => Promise<readonly Answer[]>;
}

interface FormPlan<Item> extends Omit<NewPlan<Item>, 'items' | 'id' | 'send'> {
  item: Item;
  send: () => Promise<Answer>;
}

/** What went, and has no answer. */
interface Try<Item> {
  id: string | number | null;
  item: Item;
  day: string;
}

export interface Sent<Item> extends Answer {
  item: Item;
  /** It did not go now: the server has had it before, as the text says. */
  isFound?: true;
}

/**
 * Sends something new. What went without an answer is kept, and before anything goes again the server is asked for that.
 * Others may have entered the like, so only the user can say that this is it. Answers what became of the items; one that
 * was changed since, and that the server has as it was, is left to the user. Nothing when nothing went.
 */
export const sendNew = <Item>(plan: NewPlan<Item>): Promise<Sent<Item>[] | undefined> =>
  once(`NEW ${plan.name}`, () => go(plan)).outcome;

/** The same for a form that is one item; answers what became of it. */
export async function sendNewForm<Item>({ item, send, ...plan }: FormPlan<Item>): Promise<Sent<Item> | undefined> {
  const sent = await sendNew<Item>({ ...plan, items: [item], send: async () => [await send()] });
  return sent?.[0];
}

const tryOf = <Item>({ id }: NewPlan<Item>, item: Item): Try<Item> => ({
  id: id?.(item) ?? null,
  item,
  day: dayjs().format('YYYY-MM-DD'),
});

async function go<Item>(plan: NewPlan<Item>) {
  if (!(await checkNetwork())) return void ToastError(noNetwork);
  const draft = `SENT ${plan.name}`;
  const before = listIn<Try<Item>>(await readDraft(draft)) ?? [];
  const settled = before.length ? await settle(plan, before) : { done: [], left: plan.items };
  if (!settled) return undefined;

  const { done, left } = settled;
  /** Keeps the tries of what the form still has, and the server not yet. */
  const keep = (tries: readonly Try<Item>[], sent: readonly Sent<Item>[]) => {
    const taken = sent.filter(({ isAccepted }) => isAccepted).map(({ item }) => item);
    const waiting = plan.items.filter((item) => !taken.includes(item)).map((item) => tryOf(plan, item).id);
    const open = [...before, ...tries].filter(({ id }) => waiting.includes(id));
    return open.length ? writeDraft(draft, open) : removeDraft(draft);
  };
  const leaving = left.map((item) => tryOf(plan, item));
  // The application may end before the answers come.
  if (!(await keep(leaving, done))) return undefined;
  const answers = left.length ? await send(plan, left) : [];
  const all = [...done, ...answers];
  await keep(
    leaving.filter((_, place) => answers[place]?.isLost),
    all,
  );
  return all.length ? all : undefined;
}

const has = (rows: readonly string[]) => `Hệ thống đã có: ${rows.join(', ')}`;
const known = <Item>(item: Item, rows: readonly string[]): Sent<Item> => ({
  isAccepted: true,
  isLost: false,
  isFound: true,
  text: has(rows),
  item,
});

const look = async <Item>({ find }: NewPlan<Item>, tries: readonly Try<Item>[]) => {
  const went = tries.map(({ item }) => item);
  const days = tries.map(({ day }) => day);
  return find?.(went, days).catch(() => undefined);
};

async function send<Item>(plan: NewPlan<Item>, items: readonly Item[]): Promise<Sent<Item>[]> {
  const answers = await plan.send(items);
  const sent = items.map((item, place) => ({ ...(answers[place] as Answer), item }));
  const mayStand = plan.isOnly && sent.some(({ isLost }) => isLost);
  const listed = mayStand
    ? await look(
        plan,
        items.map((item) => tryOf(plan, item)),
      )
    : undefined;
  return sent.map((one, place) => {
    const rows = listed?.[place];
    return one.isLost && rows?.length ? known(one.item, rows) : one;
  });
}

/** What is done by now, and what is to go; nothing when the user wants neither. */
async function settle<Item>(plan: NewPlan<Item>, before: readonly Try<Item>[]) {
  const { items, nameOf, isOnly } = plan;
  // The same may have gone several times.
  const tries = [...new Map(before.map((one) => [JSON.stringify(one), one])).values()];
  const listed = await look(plan, tries);
  const rowsOf = listed ?? tries.map(({ item }) => [nameOf(item)]);
  const there = tries.filter((_, place) => rowsOf[place]?.length);
  const rows = rowsOf.flat();
  if (!there.length) return { done: [], left: items };
  if (listed && isOnly) return { done: items.map((item) => known(item, [...new Set(rows)])), left: [] };

  const triesOf = (item: Item) => there.filter(({ id }) => id === tryOf(plan, item).id);
  const again = items.filter((item) => triesOf(item).length);
  if (listed && !again.length) {
    MessageInfo(has(rows));
    return { done: [], left: items };
  }
  const said = listed ? has(rows) : `Chưa rõ hệ thống đã nhận hay chưa: ${rows.join(', ')}`;
  const goes = (again.length ? again : items).map(nameOf).join(', ');
  const choice = await choose(`${said}.\n\nSắp gửi: ${goes}.`, !isOnly);
  if (!choice) return undefined;
  if (choice === 'again') return { done: [], left: items };

  const isAsItWent = (item: Item) => triesOf(item).some((one) => JSON.stringify(one.item) === JSON.stringify(item));
  const changed = again.filter((item) => !isAsItWent(item));
  if (changed.length) alertWarning(`Chưa gửi phần đã sửa: ${changed.map(nameOf).join(', ')}`);
  return {
    done: again.filter(isAsItWent).map((item) => known(item, [nameOf(item)])),
    left: items.filter((item) => !again.includes(item)),
  };
}

/** What the server takes once, it tells sooner or later: the user need not know. */
const choose = (text: string, mayBeThere: boolean) =>
  new Promise<'there' | 'again' | undefined>((resolve) =>
    optionConfirm('Chú ý', text, [
      ...(mayBeThere ? [{ text: 'Đã có, không gửi lại', action: () => resolve('there') }] : []),
      { text: mayBeThere ? 'Gửi thêm lần nữa' : 'Gửi lại', action: () => resolve('again') },
      { text: 'Quay lại', action: () => resolve(undefined), style: 'cancel' },
    ]),
  );
