import { ToastError } from '../overlay/toasts';

type Ask<Data> = (onData: (data: Data, error?: string | null) => unknown) => Promise<unknown>;

/** What a request hands to its callback, as an answer: `dataOf(GetConfigNewStore)`. Nothing after a failure. */
export async function dataOf<Data>(ask: Ask<Data>): Promise<Data | undefined> {
  let found: Data | undefined;
  await ask((data, error) => {
    if (error) ToastError(error);
    else found = data;
  });
  return found;
}

/** The same for `usePeriodData`, which tells of a failure itself. */
export async function dataOrError<Data>(ask: Ask<Data>): Promise<Data | undefined> {
  let found: Data | undefined;
  await ask((data, error) => {
    if (error) throw new Error(error);
    found = data;
  });
  return found;
}
