import type { Endpoint } from './request';

/** The usual reply of the field server. What it holds is read by `textOf`, `listIn` and `recordIn` only. */
export interface ApiReply {
  statusId: number | string;
  messager?: unknown;
  data?: unknown;
}

/** The reply of photo files, attendance and several older uploads. */
export interface UploadReply {
  status: number | string;
  messeger?: unknown;
}

type AnyReply = Partial<ApiReply & UploadReply> | null | undefined;

/** The reply's status, whichever way the server spells it. */
export function statusOf(reply: unknown): number {
  const { statusId, status } = (reply as AnyReply) ?? {};
  return Number(statusId ?? status ?? 0);
}

/** The reply's text for the user, "" when there is none. */
export function textOf(reply: unknown): string {
  const { messager, messeger } = (reply as AnyReply) ?? {};
  const text = messager ?? messeger;
  return typeof text === 'string' || typeof text === 'number' ? String(text) : '';
}

export const isAccepted = (endpoint: Pick<Endpoint<never>, 'accepted'>, reply: unknown) =>
  (endpoint.accepted ?? [200]).includes(statusOf(reply));
