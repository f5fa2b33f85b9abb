import { isOn } from '@/core/format/read';
import type { ScreenProps } from '@/core/navigation/navigation';
import { getAllDisplayProduct } from '@/storage/display/products';
import { DisplayReport } from '../frame/DisplayReport';
import { useDisplaySettings } from '../frame/settings';
import { useStoreProducts } from '../frame/useStoreProducts';
import { checksOf } from './checks';
import { InputDisplayReport } from './InputDisplayReport';
import type { BrandSettings } from './settings';

/** What a store shows of the own brand and of the others, category by category. */
export function CategoryDisplayReport({ navigation }: ScreenProps) {
  const settings: BrandSettings = useDisplaySettings();
  const ofStore = useStoreProducts(isOn(settings.isProductByShop));
  return (
    <DisplayReport
      hasAllBrands
      again={isOn(settings.isMultiSendData)}
      navigation={navigation}
      ofStore={ofStore}
      checks={checksOf(settings)}
      dataOf={({ visit }) => getAllDisplayProduct(visit)}
    >
      {(report) => (
        <InputDisplayReport ofStore={ofStore} navigation={navigation} report={report} lstReport={settings} />
      )}
    </DisplayReport>
  );
}
