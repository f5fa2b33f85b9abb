import type { ScreenProps } from '@/core/navigation/navigation';
import type { ListInput } from '../../kit/rules/entries';
import { DisplayReport } from '../frame/DisplayReport';
import { useDisplaySettings } from '../frame/settings';
import { checksByProduct, checksOf } from './checks';
import { displayAndStock, InputDisplayStock, InputDisplayStockNolwen } from './InputDisplayStock';

const withPrices: ListInput[] = [
  ...displayAndStock,
  { id: 3, name: 'Đề xuất', displayType: 'quantitySuggest' },
  { id: 4, name: 'Thực bán', displayType: 'price' },
];
const withBonus: ListInput[] = [...withPrices, { id: 5, name: 'FSM Incentive', displayType: 'fsmValue' }];

/** Display, stock, prices and bonuses of the own brand's products, with photos. */
export function DisplayAndStock({ navigation }: ScreenProps) {
  const checks = checksOf(withBonus, useDisplaySettings());
  return (
    <DisplayReport hasPhotoPage navigation={navigation} checks={checks}>
      {(report) => <InputDisplayStock report={report} listInput={withBonus} />}
    </DisplayReport>
  );
}

/** Display and stock alone. */
export function DisplayAndStockNolwen({ navigation }: ScreenProps) {
  const { isConstraint, image, ImageByList } = useDisplaySettings();
  const checks = checksOf(displayAndStock, { isConstraint, image, ImageByList });
  return (
    <DisplayReport hasPhotoPage navigation={navigation} checks={checks}>
      {(report) => <InputDisplayStockNolwen report={report} />}
    </DisplayReport>
  );
}

/** Display, stock and prices, without bonuses. The lock after the last check-out closes it, too. */
export function DisplayCombineVolna({ navigation }: ScreenProps) {
  const checks = checksByProduct(useDisplaySettings());
  return (
    <DisplayReport hasPhotoPage navigation={navigation} closedBy={['otherDay', 'lock']} checks={checks}>
      {(report) => <InputDisplayStock report={report} listInput={withPrices} />}
    </DisplayReport>
  );
}
