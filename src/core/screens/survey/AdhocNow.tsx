import type { FormNow } from '@/core/request/forms';

/** A survey that covers the application until the server has the answers; stands in a full-screen modal. */
export function AdhocNow(_props: { data: Partial<FormNow> }) {
  return null;
}
