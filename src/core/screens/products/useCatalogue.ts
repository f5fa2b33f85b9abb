import { useEffect, useEffectEvent, useState } from 'react';
import { ToastError, ToastSuccess } from '@/core/overlay/toasts';
import { productReload } from '@/storage/download/products';
import { getCategoryCounts } from '@/storage/queries/catalogue';
import { type Brand, brandsOf } from './brands';

export function useCatalogue() {
  const [brands, setBrands] = useState<Brand[]>([]);
  const [isLoading, setLoading] = useState(true);

  const read = async () => {
    setBrands(brandsOf(await getCategoryCounts()));
    setLoading(false);
  };
  const start = useEffectEvent(read);
  useEffect(() => void start(), []);

  /** Fetches the products from the server. */
  const reload = async () => {
    if (isLoading) return;
    setLoading(true);
    await productReload(async (message, succeeded) => {
      await read();
      const tell = succeeded ? ToastSuccess : ToastError;
      tell(message, 'Đồng bộ sản phẩm', 'top');
    });
  };

  return { brands, isLoading, reload };
}
