import { useRef } from 'react';
import { ToastSuccess } from '@/core/overlay/toasts';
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
export function useOrderOnce(load: () => Promise<POPOrder[] | undefined>) {
  const hasLostAnswer = useRef(false);
  return async (content: readonly object[], send: () => Promise<boolean | undefined>) => {
    if (hasLostAnswer.current) {
      const left = await stillToSend({
        items: [linesIn(content)],
        listed: await load(),
        isSame: (order, lines) => asked(linesIn(order.content)) === asked(lines),
        nameOf: (lines) => lines.map(({ POPName }) => POPName).join(', '),
      });
      if (!left) return false;
      hasLostAnswer.current = left.length > 0;
      if (!left.length) {
        ToastSuccess('Hệ thống đã có đơn hàng này');
        return true;
      }
    }
    const isSent = await send();
    hasLostAnswer.current = isSent === undefined;
    return !!isSent;
  };
}
