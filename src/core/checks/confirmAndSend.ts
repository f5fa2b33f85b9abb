import { agrees, online, runChecks, type Voice } from './checks';

interface Sending {
  /** What must hold first: `() => runChecks(rules, facts)`. */
  mayGo?: () => boolean | Promise<boolean>;
  /** Title and text; false asks nothing. */
  question?: readonly [title: string, text: string] | false;
  /** How the user hears that there is no network; false: the send sees to that. */
  network?: Voice | false;
  send: () => unknown;
  /** Runs after the send, however it went. */
  reload?: () => unknown;
}

const noWayBack = ['Chú ý', 'Sau khi gửi dữ liệu sẽ không thể điều chỉnh, Bạn có chắc chắn không ?'] as const;

/** How reports are sent: checks, the question, the network, the send, and the screen reads again. */
export async function confirmAndSend({ mayGo, question = noWayBack, network = 'toast', send, reload }: Sending) {
  if (mayGo && !(await mayGo())) return;
  if (question && !(await runChecks([agrees(...question)], undefined))) return;
  if (network && !(await runChecks([online(network)], undefined))) return;
  await send();
  await reload?.();
}
