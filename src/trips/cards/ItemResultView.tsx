import { AppText } from '@/core/view/AppText';
import type { BusinessTripRow } from '@/storage/trips/trips';
import type { TripActions } from '../model/actions';

interface Props {
  item: BusinessTripRow;
  actions: TripActions;
}

export const ItemResultView = ({ item }: Props) => <AppText>{item.provinceToVN}</AppText>;
