/*
 * Lets the user enter amounts for many products in one list, narrowed by search and category
 * chips. useEntry holds the search, the chosen categories, the lines and the tools, and this
 * component draws them and passes input back. If the screen was opened because of a refusal, the
 * place of that refusal is marked at the start.
 */
import { useEffect, useEffectEvent } from 'react';
import { Keyboard, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ChipBar } from '@/components/chips/ChipBar';
import { FaultPlace, useFault } from '@/components/form/fault';
import { SearchField } from '@/components/form/SearchField';
import { GroupedList } from '@/components/list/GroupedList';
import { PeriodBody } from '@/components/period/PeriodBody';
import { Button } from '@/components/view/Button';
import { space } from '@/Themes/tokens';
import { showTools, ToolsButton } from '../../kit/productForm/ToolsSheet';
import { byCategory, type PickerProps } from './choices';
import { LineRow } from './LineRow';
import { useEntry } from './useEntry';

/** The list of products in which the user enters an order. */
export function ProductEntry(props: PickerProps) {
  const { listReport, place } = props;
  const entry = useEntry(props);
  const { height } = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  const [fault, showPlace] = useFault();
  // An effect event sees the current props without being a dependency, so the effect below can run
  // just once.
  const open = useEffectEvent(() => place && showPlace(place));
  // The empty list limits this to the first mount, so a later render does not mark the place
  // again. `void` makes the effect return undefined, since React would take a returned function
  // for a cleanup.
  useEffect(() => void open(), []);
  // The keyboard is put away first, so that it does not stay up with the sheet. The tools are
  // asked for at the press and thus fit the state of the entry at that moment.
  const openTools = () => {
    Keyboard.dismiss();
    void showTools(entry.tools());
  };
  // The apply button is there only while the entry offers `apply`, and its title counts the chosen
  // categories. It floats over the list, raised by the bottom inset of the device.
  return (
    <FaultPlace value={fault}>
      <View style={styles.top}>
        <View style={{ flex: 1 }}>
          <SearchField placeholder="Tìm kiếm Sản phẩm" value={entry.search} onChange={entry.find} />
        </View>
        <ToolsButton onPress={openTools} />
      </View>
      <ChipBar chips={entry.chips} chosen={entry.categories} onPress={({ id }) => entry.choose(id)} />
      <PeriodBody of={entry.list} busyText="Đang tải dữ liệu">
        {(lines) => (
          <GroupedList
            rows={lines}
            id="id"
            levels={byCategory}
            empty="Không tìm thấy"
            // Lets the user scroll the last fields out from under the keyboard.
            footer={<View style={{ height: height * 0.66 }} />}
            renderRow={(line, index) => (
              <LineRow
                line={line}
                index={index}
                settings={listReport}
                onChange={(values) => entry.enter(line, values)}
              />
            )}
          />
        )}
      </PeriodBody>
      {entry.apply && (
        <Button
          title={`(${entry.categories.length}) Áp dụng`}
          onPress={entry.apply}
          style={[styles.apply, { marginBottom: bottom }]}
        />
      )}
    </FaultPlace>
  );
}

const styles = StyleSheet.create({
  top: { flexDirection: 'row', alignItems: 'center', gap: space.s, padding: space.l, paddingBottom: space.s },
  apply: { position: 'absolute', bottom: space.l, left: space.l, right: space.l },
});
