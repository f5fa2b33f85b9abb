import { MutipleItemSelected } from '@/components/choice/MutipleItemSelected';
import { LoadingView } from '@/components/loading/LoadingView';
import { NoRows } from '@/components/view/NoRows';
import { dataOf } from '@/core/request/dataOf';
import { useLoaded } from '@/core/view/useLoaded';
import { GetProvinceByShop, GetStoreReport } from '@/storage/stores/storeRequests';

interface Province {
  provinceCode: number;
  provinceName: string;
  itemName: string;
}
export interface Store {
  shopId: number;
  shopName: string | null;
  provinceCode: number;
  itemName: string;
}

export interface Picked {
  province?: Province;
  store?: Store;
}

interface Props {
  picked: Picked;
  onPick: (picked: Picked) => void;
}

async function places() {
  const provinces = await dataOf<Province[]>(GetProvinceByShop);
  const stores = provinces && (await dataOf<Store[]>(GetStoreReport));
  return stores && { provinces, stores };
}

/** Lets the user pick a province and one of the stores that they report on. */
export function StorePicker({ picked, onPick }: Props) {
  const { data, isLoading, reload } = useLoaded(places);
  if (!data) return isLoading ? <LoadingView isLoading /> : <NoRows text="" isKnown={false} onRetry={reload} />;
  const { provinces, stores } = data;
  const { province, store } = picked;
  return (
    <>
      <MutipleItemSelected
        titleName="Tỉnh / Thành phố"
        iconName="map-marker-alt"
        isRequire
        dataItems={provinces}
        isFilter={provinces.length > 5}
        defaultValue={province?.itemName}
        onItemChoose={(chosen) => onPick({ ...picked, province: chosen })}
      />
      <MutipleItemSelected
        titleName="Danh sách cửa hàng"
        iconName="store"
        isRequire
        dataItems={stores.filter(({ provinceCode }) => !province || provinceCode === province.provinceCode)}
        isFilter={stores.length > 3}
        defaultValue={store?.itemName}
        onItemChoose={(chosen) => onPick({ ...picked, store: chosen })}
      />
    </>
  );
}
