/*
 * Settings and store products are read once here and handed to both the checks and the form, so
 * what the user is asked for and what is tested before a send come from the same settings.
 * `DisplayReport` holds the frame and the send, and the form is drawn through its render function
 * with the current report.
 */
import { isOn } from '@/core/format/read';
import type { ScreenProps } from '@/core/navigation/navigation';
import { getDisplayProduct } from '@/storage/display/products';
import { DisplayReport } from '../frame/DisplayReport';
import { useDisplaySettings } from '../frame/settings';
import { useStoreProducts } from '../frame/useStoreProducts';
import { checksOf } from './checks';
import { InputDisplayStockJWP } from './InputDisplayStockJWP';

/** Numbers, notes, shelves and photos of the own brand's products: the settings say which, and by what rules. */
export function DisplayAndStockJWP({ navigation }: ScreenProps) {
  const settings = useDisplaySettings();
  // The settings must be read first, because they decide whether products are looked up by store.
  const ofStore = useStoreProducts(isOn(settings.isProductByShop));
  return (
    <DisplayReport
      navigation={navigation}
      ofStore={ofStore}
      closedBy={['otherDay', 'lock']}
      checks={checksOf(settings)}
      dataOf={({ visit }) => getDisplayProduct(visit)}
      hasPhotoPage={!isOn(settings.isTakeByCate)}
    >
      {(report) => (
        <InputDisplayStockJWP ofStore={ofStore} navigation={navigation} report={report} lstReport={settings} />
      )}
    </DisplayReport>
  );
}
