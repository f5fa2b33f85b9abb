import type { Endpoint } from './request';

/** The usual reply of the field server. */
export interface ApiReply<Data = unknown> {
  statusId: number | string;
  messager?: string;
  data?: Data;
}

/** The reply of photo files, attendance and several older uploads. */
export interface UploadReply {
  status: number | string;
  messeger?: string;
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
  return String(messager ?? messeger ?? '');
}

export const isAccepted = (endpoint: Pick<Endpoint<never>, 'accepted'>, reply: unknown) =>
  (endpoint.accepted ?? [200]).includes(statusOf(reply));
