import { useState } from 'react';
import { MutipleItemSelected } from '@/components/choice/MutipleItemSelected';
import { dataOf } from '@/core/request/dataOf';
import { useLoaded } from '@/core/view/useLoaded';
import { GetProvinceByShop, GetStoreReport } from '@/storage/stores/storeRequests';

export interface Province {
  provinceCode: number;
  provinceName: string;
  itemName: string;
}
export interface Store {
  shopId: number;
  shopName: string;
  provinceCode: number;
  itemName: string;
}

interface Props {
  store: Store | undefined;
  onStore: (store: Store, province: Province | undefined) => void;
}

/** A store out of those that the user reports on, province by province. */
export function StorePicker({ store, onStore }: Props) {
  const { data: provinces = [] } = useLoaded(() => dataOf<Province[]>(GetProvinceByShop));
  const { data: stores = [] } = useLoaded(() => dataOf<Store[]>(GetStoreReport));
  const [province, setProvince] = useState<Province>();
  return (
    <>
      <MutipleItemSelected
        titleName="Tỉnh / Thành phố"
        iconName="map-marker-alt"
        isRequire
        dataItems={provinces}
        isFilter={provinces.length > 5}
        defaultValue={province?.itemName}
        onItemChoose={setProvince}
      />
      <MutipleItemSelected
        titleName="Danh sách cửa hàng"
        iconName="store"
        isRequire
        dataItems={stores.filter(({ provinceCode }) => !province || provinceCode === province.provinceCode)}
        isFilter={stores.length > 3}
        defaultValue={store?.itemName}
        onItemChoose={(chosen) => onStore(chosen, province)}
      />
    </>
  );
}
