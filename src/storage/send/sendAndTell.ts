import type { ApiReply } from '@/core/request/reply';
import { byToast, commonUpload, type Load, type ReportVisit, sendReport, type Way } from './sendReport';

export type Callback = ((reply: ApiReply) => unknown) | null | boolean | undefined;

export const toldByToast: Way<ApiReply> = { ...commonUpload, told: byToast };

/**
 * Sends a report by the common upload and shows the outcome in a toast. Then calls `success`, or `failure` if the
 * server refused or did not answer. Resolves to whether the server accepted it.
 */
export async function sendAndTell(
  visit: ReportVisit,
  load: () => Promise<Load> | Load,
  success?: Callback,
  failure?: Callback,
): Promise<boolean> {
  const { isAccepted, reply } = await sendReport(toldByToast, visit, load);
  const told = isAccepted ? success : failure;
  if (typeof told === 'function') await told(reply);
  return isAccepted;
}
