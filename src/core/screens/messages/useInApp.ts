import { useEffect, useEffectEvent, useState } from 'react';
import { dayjs } from '@/core/format/dates';
import { listIn } from '@/core/format/read';
import { type InAppMessage, NotificationAPI } from '@/core/messages/requests';
import { checkUrlExists } from '@/core/network/network';
import { alertWarning } from '@/core/overlay/dialogs';
import { ToastError } from '@/core/overlay/toasts';
import { cleanURL } from '@/core/request/addresses';
import { isOwnAddress } from '@/core/request/hosts';
import { addressWithIdentity, messagePage } from '@/core/request/identity';
import { statusOf, textOf } from '@/core/request/reply';
import { keyValue } from '@/platform/keyValue';
import { openAddress } from '@/platform/outside';
import { actionsOf, feedbackFault } from './inAppActions';

/**
 * Milliseconds in which the window of the message opens. An iPhone ignores a request to close it meanwhile, so it would
 * stay open for ever.
 */
const opening = 1000;

const now = () => dayjs().format('YYYY-MM-DD HH:mm:ss');

/** One in-app message, from its download to its read log. It closes by itself when there is nothing to show. */
export function useInApp(inAppId: number, isViewDetail: 0 | 1, close: () => void) {
  const [opened, setOpened] = useState<{ message: InAppMessage; opentime: string }>();
  const [feedback, setFeedback] = useState('');
  const actions = actionsOf(opened?.message.config);

  const receive = useEffectEvent((message?: InAppMessage) => {
    if (message) setOpened({ message, opentime: now() });
    else close();
  });
  useEffect(() => {
    let wanted = true;
    const load = async () => {
      const reply = await NotificationAPI.GetInApp(inAppId, isViewDetail);
      const [message] = (statusOf(reply) === 200 && listIn<InAppMessage>(reply.data)) || [];
      if (!message) await new Promise((done) => setTimeout(done, opening));
      if (wanted) receive(message);
    };
    void load();
    return () => {
      wanted = false;
    };
  }, [inAppId, isViewDetail]);

  const postLog = async () => {
    const fault = feedbackFault(actions, feedback);
    if (fault) return alertWarning(fault);
    const log = { inAppId, opentime: opened?.opentime ?? now(), closetime: now(), feedback: feedback || null };
    const reply = await NotificationAPI.PostLog([log]);
    if (statusOf(reply) !== 200) return ToastError(textOf(reply), 'Lỗi');
    await keyValue.remove('messages');
    close();
  };

  const openLink = async (posted: string) => {
    if (!posted || posted === 'about:blank') return;
    const address = cleanURL(/https?:\/\//.test(posted) ? posted : `https://${posted}`);
    try {
      if (!address) throw new Error('no address');
      if (!isOwnAddress(address) && !(await checkUrlExists(address))) throw new Error('no such page');
      await openAddress(await addressWithIdentity(address, messagePage('&appshare=')));
      close();
    } catch {
      alertWarning(`Đường dẫn ${posted} không đúng định dạng!`);
    }
  };

  return { message: opened?.message, actions, feedback, setFeedback, postLog, openLink };
}
