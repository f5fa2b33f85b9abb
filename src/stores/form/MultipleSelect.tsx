import { MutipleItemSelected } from '@/components/choice/MutipleItemSelected';
import { pressed } from './changes';
import type { Handlers, StoreFormOption } from './fields';

interface Props extends Pick<Handlers, 'handlerSelectMultiItem'> {
  typeItem: string;
  titleName: string;
  iconName?: string;
  isRequire: boolean;
  dataItems: readonly StoreFormOption[];
}

/** Chips, of which any number can be chosen. */
export function MultipleSelect({ typeItem, dataItems, handlerSelectMultiItem, ...head }: Props) {
  const chips = dataItems.map((option, code) => ({ ...option, code }));
  return (
    <MutipleItemSelected
      {...head}
      name={typeItem}
      isHorizontal={false}
      isViewMulti
      dataItems={chips}
      defaultValue={chips.filter(({ isChoose }) => isChoose === 1)}
      onItemChoose={({ code }) => handlerSelectMultiItem(typeItem, pressed(dataItems, code))}
    />
  );
}
