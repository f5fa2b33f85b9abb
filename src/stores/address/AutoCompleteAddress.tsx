import { StyleSheet, View } from 'react-native';
import { FieldHead } from '@/components/form/FieldHead';
import { FormGroup } from '@/components/form/FormGroup';
import { Spinner } from '@/components/loading/Spinner';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { radius, space, touch } from '@/Themes/tokens';
import { type Found, useAddressSearch } from './useAddressSearch';

interface Props<Filter> {
  titleName?: string | null;
  iconName?: string | null;
  isRequire?: boolean;
  placeholder?: string | null;
  /** The text that the field begins with. */
  itemValue?: string | null;
  /** When this value changes, the text is reset to `itemValue`. */
  isReload?: unknown;
  /** Passed to all callbacks. */
  typeFilter?: Filter;
  /** Gets an address that was found, with its "latitude,longitude". */
  onChooseItem: (address: string, typeFilter: Filter, position: string) => unknown;
  /** The address need not be found: `handleTextChange` is called with every text that is typed. */
  isFreeText?: boolean;
  handleTextChange?: (text: string, typeFilter: Filter) => unknown;
  /** Adds a border in this colour. */
  borderInputColor?: string;
}

/** A field for an address, which the server's map service looks up. */
export function AutoCompleteAddress<Filter = undefined>(props: Props<Filter>) {
  const { titleName, itemValue, borderInputColor } = props;
  const { surface, accent } = useColors();
  const typeFilter = props.typeFilter as Filter;
  const { text, setText, found, search, isSearching, choose } = useAddressSearch(itemValue ?? '', props.isReload);
  const type = (next: string) => {
    setText(next);
    if (props.isFreeText) props.handleTextChange?.(next, typeFilter);
  };
  const take = (place: Found) => {
    choose(place);
    props.onChooseItem(place.address, typeFilter, place.position);
  };
  return (
    <View style={styles.field}>
      <FieldHead title={titleName} icon={props.iconName} isRequire={props.isRequire} hint={props.placeholder}>
        {isSearching && <Spinner size={16} width={2} color={accent} />}
      </FieldHead>
      <FormGroup
        editable
        nonBorder
        multiline
        selectTextOnFocus
        useClearAndroid={false}
        clearButtonMode="never"
        label={titleName}
        value={text}
        handleChangeForm={type}
        iconRight="search"
        iconSizeRight={25}
        rightFunc={search}
        containerStyle={!!borderInputColor && { borderWidth: 0.8, borderColor: borderInputColor }}
      />
      {found.map((place) => (
        <Press
          key={`${place.address} ${place.position}`}
          onPress={() => take(place)}
          style={[styles.place, { backgroundColor: surface }]}
        >
          <AppText style={styles.address}>{place.address}</AppText>
        </Press>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  field: { gap: space.xs },
  place: { minHeight: touch, justifyContent: 'center', padding: space.s, borderRadius: radius.s },
  address: { fontWeight: '700', textAlign: 'center' },
});
