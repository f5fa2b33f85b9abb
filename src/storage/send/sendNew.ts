// What the server would enter twice: orders, sales, requests, installations. All else simply goes again.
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
  /** The form and whom it is for, such as the store and the day of a visit: nothing that can be corrected. */
  name: string;
  items: readonly Item[];
  /** Tells an item from the others of its form, however it is changed; without it there is one. */
  id?: (item: Item) => string | number | null | undefined;
  /** How the user knows it, with its amounts: "Tivi 32 (12)". */
  nameOf: (item: Item) => string;
  /** Nothing of it would travel: what the server has of it is all there is. */
  isEmpty?: (item: Item) => boolean;
  /**
   * Asks the server for what went, and answers for each what may be it, in the server's words. It compares numbers and
   * codes: the server may write names in its own way, so that one only tells when it is another's. Nothing when it does
   * not tell. `days` (YYYY-MM-DD) tell when each left.
   */
  find?: (sent: readonly Item[], days: readonly string[]) => Promise<readonly (readonly string[])[] | undefined>;
  /** The server takes one: what it has stands. */
  isOnly?: true;
  /** What the user has to know before it goes again, and nobody can tell whether it is there. */
  risk?: string;
  /** Keeps that the server has these, before the others go: the application may end meanwhile. */
  settled?: (items: Item[]) => Promise<unknown>;
  /** Answers for each item, or for all of them at once. */
  send: (items: readonly Item[]) => Promise<readonly Answer[] | Answer>;
}

interface FormPlan<Item> extends Omit<NewPlan<Item>, 'items' | 'id'> {
  item: Item;
}

/** What went, and has no answer. */
interface Try<Item> {
  id: string | number | null;
  item: Item;
  day: string;
}

export interface Sent<Item> extends Answer {
  item: Item;
  /** It did not go now: the server has had it before. One that was changed since is not accepted. */
  isFound?: true;
}

/**
 * Sends something new. What went without an answer is kept, and before anything goes again the server is asked for that.
 * Others may have entered the like, so only the user can say that this is it. Answers what became of the items; one that
 * was changed since, and that the server has as it was, is left to the user, who is told so. Nothing when nothing went.
 */
export async function sendNew<Item>(plan: NewPlan<Item>): Promise<Sent<Item>[] | undefined> {
  const { started, outcome } = once(`NEW ${plan.name}`, () => go(plan));
  // What is on its way may be something else than this.
  return started ? outcome : undefined;
}

/** The same for a form that is one item; answers what became of it. */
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

/** What has gone from a form without an answer: checks that ask the server must not refuse it for being there. */
export const unanswered = async <Item>(name: string) => (await triesIn<Item>(name)).map(({ item }) => item);

async function go<Item>(plan: NewPlan<Item>) {
  if (!(await checkNetwork())) return void ToastError(noNetwork);
  const draft = draftOf(plan.name);
  const before = await triesIn<Item>(plan.name);
  const looked = before.length ? await settle(plan, before) : { settled: [], left: plan.items };
  if (!looked) return undefined;

  const { settled, left } = looked;
  /** Keeps the tries of what the form still has, and the server not yet. */
  const keep = (tries: readonly Try<Item>[], sent: readonly Sent<Item>[]) => {
    const taken = sent.filter(({ isAccepted }) => isAccepted).map(({ item }) => item);
    const waiting = plan.items.filter((item) => !taken.includes(item)).map((item) => tryOf(plan, item).id);
    const open = [...before, ...tries].filter(({ id }) => waiting.includes(id));
    return open.length ? writeDraft(draft, open) : removeDraft(draft);
  };
  const leaving = left.map((item) => tryOf(plan, item));
  if (left.length) await plan.settled?.(settled.filter(({ isAccepted }) => isAccepted).map(({ item }) => item));
  // The application may end before the answers come. What has a risk goes also from a full phone: twice beats never.
  if (!(await keep(leaving, settled)) && !plan.risk) return undefined;
  const answers = left.length ? await send(plan, left) : [];
  const all = [...settled, ...answers];
  await keep(
    leaving.filter((_, place) => answers[place]?.isLost),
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
  // A network that gives nothing is not waited for.
  return requestTimeout(20_000, find(went, days), () => new Error('too late')).catch(() => undefined);
}

async function send<Item>(plan: NewPlan<Item>, items: readonly Item[]): Promise<Sent<Item>[]> {
  const answers = [await plan.send(items)].flat();
  const sent = items.map((item, place) => ({ ...((answers[place] ?? answers[0]) as Answer), item }));
  const mayStand = plan.isOnly && sent.some(({ isLost }) => isLost);
  const listed = mayStand
    ? await look(
        plan,
        items.map((item) => tryOf(plan, item)),
      )
    : undefined;
  return sent.map((one, place) => {
    const rows = listed?.[place];
    return one.isLost && rows?.length ? found(one.item, has(rows)) : one;
  });
}

/** An earlier day is named: what went then may only look like what goes now. */
function silenceOf(tries: readonly Pick<Try<unknown>, 'day'>[]) {
  const days = [...new Set(tries.map(({ day }) => day))].filter((day) => day !== todayText());
  const when = days.length ? ` (${days.map((day) => dayjs(day).format('DD/MM/YYYY')).join(', ')})` : '';
  return `Lần gửi trước${when} không có phản hồi.`;
}

const listOf = (title: string, names: readonly string[]) => [`${title}:`, ...names].join('\n');

/** Several tries may have found the same rows: of those that read alike, as many as one try has found. */
function rowsIn(found: readonly (readonly string[])[]) {
  const rows: string[] = [];
  for (const names of found) {
    const known = [...rows];
    for (const name of names) {
      const place = known.indexOf(name);
      if (place < 0) rows.push(name);
      else known.splice(place, 1);
    }
  }
  return rows;
}

/** What is settled by now, and what is to go; nothing when the user wants neither. */
async function settle<Item>(plan: NewPlan<Item>, before: readonly Try<Item>[]) {
  const { items, nameOf, isOnly } = plan;
  // The same may have gone several times.
  const tries = [...new Map(before.map((one) => [JSON.stringify(one), one])).values()];
  const listed = await look(plan, tries);
  const rowsOf = listed ?? tries.map(({ item }) => [nameOf(item)]);
  const there = tries.filter((_, place) => rowsOf[place]?.length);
  const rows = rowsIn(rowsOf);
  if (!there.length) return { settled: [], left: items };
  if (listed && isOnly) return { settled: items.map((item) => found(item, has(rows))), left: [] };

  const known = listOf(listed ? 'Hệ thống đã có' : 'Chưa rõ hệ thống đã nhận hay chưa', rows);
  const said = `${silenceOf(there)}\n\n${known}`;
  const triesOf = (item: Item) => there.filter(({ id }) => id === tryOf(plan, item).id);
  const again = items.filter((item) => triesOf(item).length);
  if (!again.length) {
    MessageInfo(said);
    return { settled: [], left: items };
  }
  // Of several that look alike the server may have only some.
  const questions = listed && new Set(rows).size < again.length ? again.map((item) => [item]) : [again];
  const kept: Item[] = [];
  for (const asked of questions) {
    const choice = await choose(plan, `${said}\n\n${listOf('Sắp gửi', asked.map(nameOf))}`, !!listed);
    if (!choice) return undefined;
    if (choice === 'there') kept.push(...asked);
  }
  return { settled: settledOf(plan, kept, there), left: items.filter((item) => !kept.includes(item)) };
}

const more = 'Gửi thêm';
const notSent = 'Chưa gửi, vì khác lần gửi trước';
const howOn = `Hãy bỏ phần hệ thống đã có. Phần còn lại nếu cần thì gửi lại và chọn "${more}".`;

/** Of what the server has by the word of the user, the changed is left to him. */
function settledOf<Item>({ nameOf, isEmpty }: NewPlan<Item>, items: readonly Item[], there: readonly Try<Item>[]) {
  const went = there.map(({ item }) => JSON.stringify(item));
  const changed = items.filter((item) => !isEmpty?.(item) && !went.includes(JSON.stringify(item)));
  if (changed.length) alertWarning(`${listOf(notSent, changed.map(nameOf))}\n\n${howOn}`);
  return items.map((item) => (changed.includes(item) ? found(item, notSent, false) : found(item, has([nameOf(item)]))));
}

/** What the server can tell, the user need not know: as long as it does not, nobody says that it is there. */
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
