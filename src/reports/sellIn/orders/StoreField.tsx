import { pickOne } from '@/components/pick/PickSheet';
import { useLoaded } from '@/core/view/useLoaded';
import { ChosenField } from '@/inputs/ChosenField';
import { getStoreBySellIn, type SellInStore } from '@/storage/sellIn/orders';

interface Props {
  store: SellInStore | undefined;
  /** Stands there without a store. */
  hint: string;
  onChange: (store: SellInStore | undefined) => void;
}

/** One of the stores that the user may order for, or none. */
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
    // A second choice of a store takes it back.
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
