import { ToastSuccess } from '@/core/overlay/toasts';
import { readDraft, removeDraft, writeDraft } from '@/storage/drafts/drafts';
import type { POPOrder } from '@/storage/materials/materials';
import { stillToSend } from '../../kit/rules/arrived';
import { type Line, linesIn } from './line';

/** What an order is told by: the quantities of its material. */
const asked = (lines: readonly Line[]) =>
  JSON.stringify(
    lines
      .filter(({ UserInput }) => Number(UserInput))
      .map((line) => `${line.POPId} ${line.UserInput}`)
      .sort(),
  );

/**
 * Sends an order, and answers whether the server has it. After a lost answer `load` tells the orders that it has: one
 * that is among them does not go again.
 */
export async function orderOnce(
  content: readonly object[],
  load: () => Promise<POPOrder[] | undefined>,
  send: () => Promise<boolean | undefined>,
) {
  const order = linesIn(content);
  const unanswered = `POPORDER ${asked(order)}`;
  if (await readDraft(unanswered)) {
    const left = await stillToSend({
      items: [order],
      listed: await load(),
      isSame: ({ content }, lines) => asked(linesIn(content)) === asked(lines),
      nameOf: (lines) => lines.map(({ POPName }) => POPName).join(', '),
    });
    if (!left) return false;
    if (!left.length) {
      await removeDraft(unanswered);
      ToastSuccess('Hệ thống đã có đơn hàng này');
      return true;
    }
  }
  // The application may end before the answer comes.
  if (!(await writeDraft(unanswered, {}))) return false;
  const isSent = await send();
  if (isSent !== undefined) await removeDraft(unanswered);
  return !!isSent;
}
