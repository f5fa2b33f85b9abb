import { useRef } from 'react';
import type { Answer } from '../request/ask';
import { holding } from './unsaved';

const found: Answer = { isAccepted: true, isLost: false, text: 'Đã gửi dữ liệu lên hệ thống' };

/**
 * Sends what the server would take twice. After a lost answer it is asked whether it has that: at once, and before
 * anything goes again, since what was on its way may have come later. As long as it does not tell, nothing goes.
 */
export function useSendOnce() {
  const wasLost = useRef(false);
  const deliver = async (send: () => Promise<Answer>, hasArrived: () => Promise<boolean>) => {
    if (wasLost.current && (await hasArrived())) return found;
    const answer = await send();
    if (!answer.isLost) return answer;
    wasLost.current = true;
    return (await hasArrived().catch(() => false)) ? found : answer;
  };
  return (...plan: Parameters<typeof deliver>) => holding(deliver(...plan));
}
