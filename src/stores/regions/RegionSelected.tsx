import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { Choice } from '@/components/choice/Choice';
import { SearchField } from '@/components/form/SearchField';
import { finder } from '@/core/format/text';
import { space } from '@/Themes/tokens';
import type { Level, Region } from './regions';

interface Props {
  typeItem: Level;
  dataItems: readonly Region[];
  /** The name of the chosen row. */
  defaultValue: string | null;
  itemColor: string;
  /** Whether there is a search. */
  isFilter: boolean;
  placeholder: string;
  editable?: boolean;
  onItemChoose: (row: Region, typeItem: Level) => void;
}

/** The rows of a level in a list that scrolls sideways. There may be thousands of wards. */
export function RegionSelected({ typeItem, dataItems, defaultValue, itemColor, editable = true, ...props }: Props) {
  const list = useRef<FlatList<Region>>(null);
  const [filter, setFilter] = useState({ text: '', items: dataItems });
  const isFound = finder(filter.items === dataItems ? filter.text : '');
  const shown = dataItems.filter(({ itemName, itemNameEn }) => isFound(itemName, itemNameEn));

  const showChosen = useEffectEvent(() => {
    const index = shown.findIndex(({ itemName }) => itemName === defaultValue);
    if (shown.length) list.current?.scrollToIndex({ index: Math.max(0, index), viewPosition: 0.5 });
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: new rows scroll to the chosen one
  useEffect(() => {
    const timer = setTimeout(() => showChosen(), 100);
    return () => clearTimeout(timer);
  }, [dataItems]);

  return (
    <View style={styles.level}>
      {props.isFilter && (
        <SearchField
          editable={editable}
          placeholder={props.placeholder}
          value={filter.text}
          onChange={(text) => setFilter({ text, items: dataItems })}
        />
      )}
      {shown.length > 0 && (
        <FlatList
          ref={list}
          horizontal
          data={shown}
          extraData={[defaultValue, editable]}
          showsHorizontalScrollIndicator={false}
          keyboardShouldPersistTaps="handled"
          getItemLayout={(_, index) => ({ length: width, offset: width * index, index })}
          keyExtractor={(_, index) => String(index)}
          renderItem={({ item }) => (
            <View style={styles.item}>
              <Choice
                item={{ itemName: item.itemName, isColor: itemColor }}
                chosen={item.itemName === defaultValue}
                disabled={!editable}
                onPress={() => props.onItemChoose(item, typeItem)}
              />
            </View>
          )}
        />
      )}
    </View>
  );
}

const width = 130;
const styles = StyleSheet.create({
  level: { gap: space.s },
  item: { width, minHeight: 56, paddingRight: space.s },
});
