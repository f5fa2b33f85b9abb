import { emit } from '@/core/events/events';
import { fetchDataNotify } from '@/core/messages/download';

/** Fetches new messages; the bell then counts again. */
export const loadMessages = () => fetchDataNotify(() => emit('RELOAD_NOTIFY_LIST'));
