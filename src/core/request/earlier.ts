// How earlier screens asked the server, and waited for the user to pause.
import { formAnswers } from './forms';
import type { ApiReply } from './reply';
import { type AnyReply, request } from './request';

/** Posts a JSON text; nothing when it did not arrive. */
export const UploadData = <Reply extends AnyReply = ApiReply>(address: string, body: string) =>
  request<Reply | null>({ method: 'POST', address, failure: null }, { body });

/** Posts without a body; nothing when the request fails. */
export const fechPost = <Reply extends AnyReply = ApiReply>(address: string) =>
  request<Reply | null>({ method: 'POST', address, failure: null });

export interface AdhocAnswers {
  shopId: number;
  publicKey: string;
  /** YYYYMMDD. */
  formDate: number;
  /** JSON text of the answered questions. */
  corvaneData: string;
}

export const SubmitAdhocSurvey = (body: AdhocAnswers) => request(formAnswers, { body });

/**
 * Runs the function with the latest call once the calls have paused. Whoever leaves a form calls `flush`, so that the
 * last keystroke is not lost; `cancel` forgets it.
 */
export function debounce<Args extends unknown[]>(run: (...args: Args) => unknown, milliseconds: number) {
  let timer: ReturnType<typeof setTimeout>;
  let latest: Args | undefined;
  const cancel = () => {
    clearTimeout(timer);
    latest = undefined;
  };
  const flush = () => {
    const args = latest;
    cancel();
    if (args) run(...args);
  };
  const later = (...args: Args): void => {
    cancel();
    latest = args;
    timer = setTimeout(flush, milliseconds);
  };
  return Object.assign(later, { cancel, flush });
}
