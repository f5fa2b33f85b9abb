import { pickOne } from '@/components/pick/PickSheet';
import { useLoaded } from '@/core/view/useLoaded';
import { ChosenField } from '@/inputs/ChosenField';
import { getStoreBySellIn, type SellInStore } from '@/storage/sellIn/orders';

interface Props {
  store: SellInStore | undefined;
  /** Shown while no store is chosen. */
  hint: string;
  onChange: (store: SellInStore | undefined) => void;
}

/** Lets the user pick one of the stores for which they can order, or none. */
export function StoreField({ store, hint, onChange }: Props) {
  const { data: rows } = useLoaded(getStoreBySellIn);
  const choose = async () => {
    const chosen = await pickOne({
      title: 'Cửa hàng',
      rows: rows ?? [],
      id: 'id',
      name: 'name',
      numbering: '. ',
      chosen: [store?.id],
    });
    // Choosing the same store again clears it.
    if (chosen) onChange(chosen.id === store?.id ? undefined : chosen);
  };
  return (
    <ChosenField
      label="Cửa hàng"
      icon="store"
      text={store?.name}
      hint={hint}
      isOpen={!!rows}
      isLoading={!rows}
      onPress={choose}
    />
  );
}
