import { isOn } from '@/core/format/read';
import type { ScreenProps } from '@/core/navigation/navigation';
import { everyProduct } from '../display/checks';
import { DisplayReport } from '../display/DisplayReport';
import { useDisplaySettings } from '../display/settings';
import { useStoreProducts } from '../display/useStoreProducts';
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
      dataOf={everyProduct}
    >
      {(Status) => (
        <InputDisplayReport ofStore={ofStore} navigation={navigation} Status={Status} lstReport={settings} />
      )}
    </DisplayReport>
  );
}
