import { useEffect, useEffectEvent, useState } from 'react';
import { fetchDataNotify } from '@/core/messages/download';
import { getDataNotify, type MessageRow, makeReadAllNotify, readNotifyUpdate } from '@/core/messages/store';
import { isListed, kindsOf } from './list';

/** The stored messages by kind, after a download of the new ones. */
export function useMessageList() {
  const [rows, setRows] = useState<MessageRow[]>([]);
  const [isLoading, setLoading] = useState(true);

  const load = async () => {
    setLoading(true);
    await fetchDataNotify();
    setRows((await getDataNotify()).filter(isListed));
    setLoading(false);
  };
  const start = useEffectEvent(load);
  useEffect(() => void start(), []);

  return {
    isLoading,
    kinds: kindsOf(rows),
    markRead: ({ id }: MessageRow) => {
      setRows((all) => all.map((row) => (row.id === id ? { ...row, seen: 1 } : row)));
      return readNotifyUpdate(id);
    },
    markAllRead: async () => {
      await makeReadAllNotify();
      await load();
    },
  };
}
