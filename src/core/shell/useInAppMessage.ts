import { useEffect, useEffectEvent, useState } from 'react';
import { fetchDataNotify } from '@/core/messages/download';
import { NotificationAPI } from '@/core/messages/requests';
import { checkSeenInApp } from '@/core/messages/store';
import { listIn } from '../format/read';
import { statusOf } from '../request/reply';
import { GetEmployeeInfo } from '../session/record';

/** The newest in-app message, when the server wants it read now; else 0. */
async function dueInAppMessage(): Promise<number> {
  let due = 0;
  if (!(await GetEmployeeInfo()).employeeId) return due;
  await fetchDataNotify(async () => {
    const newest = (await checkSeenInApp())[0]?.max;
    if (!newest) return;
    const reply = await NotificationAPI.GetInApp(newest);
    if (statusOf(reply) === 200 && listIn(reply.data)?.length) due = newest;
  });
  return due;
}

/** The in-app message above the screens; one that is due opens by itself. */
export function useInAppMessage() {
  const [message, setMessage] = useState({ id: 0, isOpen: false });

  /** Opens a message. 0 closes the open one, which keeps its content while it disappears. */
  const show = (id: number) => setMessage((shown) => ({ id: id || shown.id, isOpen: id > 0 }));

  async function look() {
    if (message.isOpen) return;
    const id = await dueInAppMessage();
    // A message that was opened meanwhile stays.
    if (id) setMessage((shown) => (shown.isOpen ? shown : { id, isOpen: true }));
  }

  const start = useEffectEvent(look);
  useEffect(() => {
    const timer = setTimeout(() => start(), 500);
    return () => clearTimeout(timer);
  }, []);

  return { ...message, show, look };
}
