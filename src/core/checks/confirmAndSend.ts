import { agrees, online, runChecks, type Voice } from './checks';

interface Sending {
  /** Runs the checks, such as `() => runChecks(rules, facts)`, and returns whether to go on. */
  mayGo?: () => boolean | Promise<boolean>;
  /** Title and text; false asks nothing. */
  question?: readonly [title: string, text: string] | false;
  /** How the user is told that there is no network. With false, `send` handles that itself. */
  network?: Voice | false;
  send: () => unknown;
  /** Runs after the send, however it went. */
  reload?: () => unknown;
}

const noWayBack = ['Chú ý', 'Sau khi gửi dữ liệu sẽ không thể điều chỉnh, Bạn có chắc chắn không ?'] as const;

/** Runs the checks, asks the question, checks the network, sends, and reloads the screen. */
export async function confirmAndSend({ mayGo, question = noWayBack, network = 'toast', send, reload }: Sending) {
  if (mayGo && !(await mayGo())) return;
  if (question && !(await runChecks([agrees(...question)], undefined))) return;
  if (network && !(await runChecks([online(network)], undefined))) return;
  await send();
  await reload?.();
}
