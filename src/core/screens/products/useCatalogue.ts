import { ToastError, ToastSuccess } from '@/core/overlay/toasts';
import { useBusy } from '@/core/view/useBusy';
import { useLoaded } from '@/core/view/useLoaded';
import { productReload } from '@/storage/download/products';
import { getCategoryCounts } from '@/storage/queries/catalogue';
import { brandsOf } from './brands';

export function useCatalogue() {
  const { data: brands, isLoading, reload: read } = useLoaded(async () => brandsOf(await getCategoryCounts()));
  const [busy, run] = useBusy();

  /** Fetches the products from the server. */
  const reload = () =>
    run(() =>
      productReload(async (message, succeeded) => {
        await read();
        const tell = succeeded ? ToastSuccess : ToastError;
        tell(message, 'Đồng bộ sản phẩm', 'top');
      }),
    );

  return { brands, isLoading: isLoading || busy, reload };
}
