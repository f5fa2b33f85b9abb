// How earlier screens asked the server, and waited for the user to pause.
import { formAnswers } from './forms';
import type { ApiReply } from './reply';
import { type AnyReply, request } from './request';

/** Posts a JSON text. Null if the request fails. */
export const UploadData = <Reply extends AnyReply = ApiReply>(address: string, body: string) =>
  request<Reply | null>({ method: 'POST', address, failure: null }, { body });

/** Posts without a body. Null if the request fails. */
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
 * Returns a function that runs `run` with its latest arguments once the calls have paused. A form that is left calls
 * `flush`, so that the last keystroke is not lost. `cancel` drops the waiting call.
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
