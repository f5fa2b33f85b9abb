import { ToastError } from '../overlay/toasts';

type Ask<Data> = (onData: (data: Data, error?: string | null) => unknown) => Promise<unknown>;

/**
 * Returns what a request passes to its callback: `dataOf(GetConfigNewStore)`. On a failure, shows the error and returns
 * undefined.
 */
export async function dataOf<Data>(ask: Ask<Data>): Promise<Data | undefined> {
  let found: Data | undefined;
  await ask((data, error) => {
    if (error) ToastError(error);
    else found = data;
  });
  return found;
}

/** Like `dataOf`, but throws the error, for `usePeriodData`, which shows it. */
export async function dataOrError<Data>(ask: Ask<Data>): Promise<Data | undefined> {
  let found: Data | undefined;
  await ask((data, error) => {
    if (error) throw new Error(error);
    found = data;
  });
  return found;
}
