import { isOn } from '@/core/format/read';
import type { ScreenProps } from '@/core/navigation/navigation';
import { everyProduct } from '../display/checks';
import { DisplayReport } from '../display/DisplayReport';
import { useDisplaySettings } from '../display/settings';
import { useStoreProducts } from '../display/useStoreProducts';
import { checksOf } from './checks';
import { InputDisplayStockJWP } from './InputDisplayStockJWP';

/** Numbers, notes, shelves and photos of the own brand's products: the settings say which, and by what rules. */
export function DisplayAndStockJWP({ navigation }: ScreenProps) {
  const settings = useDisplaySettings();
  const ofStore = useStoreProducts(isOn(settings.isProductByShop));
  return (
    <DisplayReport
      navigation={navigation}
      ofStore={ofStore}
      closedBy={['otherDay', 'lock']}
      checks={checksOf(settings)}
      dataOf={everyProduct}
      hasPhotoPage={!isOn(settings.isTakeByCate)}
    >
      {(Status) => (
        <InputDisplayStockJWP ofStore={ofStore} navigation={navigation} Status={Status} lstReport={settings} />
      )}
    </DisplayReport>
  );
}
