import { pickOne } from '@/components/pick/PickSheet';
import { useBusy } from '@/core/view/useBusy';
import { getStoreBySellIn, type SellInStore } from '@/storage/sellIn/orders';
import { ChosenField } from '../inputs/ChosenField';

interface Props {
  store: SellInStore | undefined;
  /** Stands there without a store. */
  hint: string;
  onChange: (store: SellInStore | undefined) => void;
}

/** One of the stores that the user may order for, or none. */
export function StoreField({ store, hint, onChange }: Props) {
  const [isLoading, run] = useBusy();
  const choose = async () => {
    const rows = await getStoreBySellIn();
    const chosen = await pickOne({
      title: 'Cửa hàng',
      rows,
      id: 'id',
      name: 'name',
      numbering: '. ',
      chosen: [store?.id],
    });
    // A second choice of a store takes it back.
    if (chosen) onChange(chosen.id === store?.id ? undefined : chosen);
  };
  return (
    <ChosenField
      label="Cửa hàng"
      icon="store"
      text={store?.name}
      hint={hint}
      isOpen={!isLoading}
      isLoading={isLoading}
      onPress={() => run(choose)}
    />
  );
}
