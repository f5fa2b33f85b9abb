import { MutipleItemSelected } from '@/components/choice/MutipleItemSelected';
import { isOn } from '@/core/format/read';
import { Labelled } from '@/inputs/Labelled';
import { AutoCompleteAddress } from '../address/AutoCompleteAddress';
import { RegionMain } from '../regions/RegionMain';
import type { Mode } from './changes';
import { choicesOf, entryOf, type Handlers, optionsOf, type StoreFormField } from './fields';
import { ItemInputView } from './ItemInputView';
import { MultipleSelect } from './MultipleSelect';
import type { NewStoreItem } from './record';
import { SliderView } from './SliderView';

interface Props extends Handlers {
  storeItem: NewStoreItem;
  item: StoreFormField;
  mode: Mode;
}

/** A field of the store form, drawn by its kind. A field of an unknown kind is left out. */
export function RenderItemView({ storeItem, item, mode, ...handlers }: Props) {
  const { ref_Name, ref_Code: code, placeholder } = item;
  const value = entryOf(storeItem, code);
  const text = value === null || value === undefined ? null : String(value);
  const head = { titleName: item.itemName, iconName: item.iconName ?? undefined, isRequire: isOn(item.isRequired) };
  switch (ref_Name) {
    case 'itemInput':
      return (
        <ItemInputView
          {...head}
          typeItem={code}
          placeholder={placeholder}
          value={text}
          selectTextOnFocus={mode.selectsText}
          handlerItemChangeText={handlers.handlerItemChangeText}
        />
      );
    case 'itemSelected': {
      const options = optionsOf(item);
      return (
        <MutipleItemSelected
          {...head}
          name={code}
          typeItem={code}
          placeholder={mode.hasHints && placeholder ? placeholder : undefined}
          isFilter={options.length > 5}
          dataItems={options}
          defaultValue={text}
          onItemChoose={handlers.handlerSelectItem}
        />
      );
    }
    case 'mutipleItemSelected':
      return (
        <MultipleSelect
          {...head}
          typeItem={code}
          dataItems={choicesOf(storeItem, item)}
          handlerSelectMultiItem={handlers.handlerSelectMultiItem}
        />
      );
    case 'sliderView':
      return (
        <SliderView
          {...head}
          typeItem={code}
          placeholder={placeholder}
          value={Number(value) || 0}
          maximum={Number(item.lengthValue) || 0}
          handlerItemChangeText={handlers.handlerItemChangeText}
        />
      );
    case 'regionMain':
      return (
        <Labelled name={code} answer={`${storeItem.provinceCode} ${storeItem.districtCode} ${storeItem.townCode}`}>
          <RegionMain
            titleName={head.titleName}
            isRequire={head.isRequire}
            typeFilter={code}
            regionId={storeItem.regionId}
            place={storeItem}
            editableProvince={storeItem.editableProvince}
            editableArea={storeItem.editableArea}
            actionResult={handlers.handlerSelectItem}
          />
        </Labelled>
      );
    case 'autocomplete':
      return (
        <Labelled name={code} answer={text}>
          <AutoCompleteAddress
            {...head}
            placeholder={placeholder}
            itemValue={text}
            typeFilter={code}
            isFreeText
            handleTextChange={handlers.handlerAddressChoose}
            onChooseItem={handlers.handlerAddressChoose}
          />
        </Labelled>
      );
    default:
      return null;
  }
}
