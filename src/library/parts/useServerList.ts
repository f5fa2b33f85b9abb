import { ToastError } from '@/core/overlay/toasts';
import { useLoaded } from '@/core/view/useLoaded';

/** What a screen shows of the server's. A failure is told and takes nothing away. */
export const useServerList = <Row>(load: () => Promise<Row[] | undefined>) =>
  useLoaded(() =>
    load().catch((error: Error) => {
      ToastError(error.message);
      return undefined;
    }),
  );
