import { useReducer, useRef, useState } from 'react';
import {
  ScrollView,
  type ScrollViewInstance,
  type StyleProp,
  StyleSheet,
  View,
  type ViewInstance,
  type ViewStyle,
} from 'react-native';
import { FieldHead } from '@/components/form/FieldHead';
import { FormGroup } from '@/components/form/FormGroup';
import { useFaultMark } from '@/components/form/fault';
import { useColors } from '@/core/state/store';
import { space } from '@/Themes/tokens';
import { Choice } from './Choice';
import { ChosenRow } from './ChosenRow';
import { addChosen, type ChoiceItem, type ChosenEntry, matching, removeChosen } from './chosen';

interface Props<Item extends ChoiceItem, Type> {
  dataItems: readonly Item[];
  /**
   * Called at every press on a chip; with `mulipleChoose` it also gets the chosen list. Typed days and removals don't
   * call it.
   */
  onItemChoose: (item: Item, typeItem: Type, chosen?: ChosenEntry<Item>[]) => void;
  /** Passed to `onItemChoose`. */
  typeItem?: Type;
  /** Name of the chosen item, or the chosen items with `isViewMulti`. */
  defaultValue?: string | null | readonly ChoiceItem[];
  isViewMulti?: boolean;
  titleName?: string;
  iconName?: string;
  isRequire?: boolean;
  placeholder?: string;
  isFilter?: boolean;
  /** False lets the chips wrap onto further lines. */
  isHorizontal?: boolean;
  /** Each press adds an entry to the chosen list. Its days are entered below the chips. */
  mulipleChoose?: boolean;
  /** The screen's own list, edited in place. */
  defaultValueMulti?: ChosenEntry<Item>[] | null;
  isUseEatDay?: boolean;
  /** Called when the user types days or removes an entry. The change is in `defaultValueMulti`. */
  onChosenChange?: () => void;
  /** The report is sent: the chips ignore presses. */
  isUploaded?: boolean;
  /** The column that is entered here. If a check refuses it, the user is taken to this field. */
  name?: string;
  /** The chips scroll back to their start after a choice. */
  signleAnimation?: boolean;
  paddingBottom?: number;
  containerStyle?: StyleProp<ViewStyle>;
}

export function MutipleItemSelected<Item extends ChoiceItem, Type = undefined>(props: Props<Item, Type>) {
  // The chosen list changes in place, so nothing may be memoized by its identity.
  'use no memo';
  const { dataItems, defaultValue, isHorizontal = true, mulipleChoose } = props;
  const colors = useColors();
  const box = useRef<ViewInstance>(null);
  const fault = useFaultMark(props.name, box);
  const chips = useRef<ScrollViewInstance>(null);
  const [own, setOwn] = useState<ChosenEntry<Item>[]>([]);
  const [filter, setFilter] = useState({ text: '', items: dataItems });
  const [, drawAgain] = useReducer((times: number) => times + 1, 0);

  // Once the screen passes a list, our own is dropped. If the screen clears its list later, a new one starts.
  if (props.defaultValueMulti && own.length) setOwn([]);
  const chosen = props.defaultValueMulti ?? own;
  // New items are shown unfiltered, though the text stays in the field.
  const shown = matching(dataItems, filter.items === dataItems ? filter.text : '');
  const search = (text: string) => setFilter({ text, items: dataItems });
  const isChosen = (item: Item) =>
    props.isViewMulti && Array.isArray(defaultValue)
      ? defaultValue.some(({ code }) => code === item.code)
      : item.itemName === defaultValue;

  const press = (item: Item) => {
    fault.end();
    if (mulipleChoose) {
      addChosen(chosen, item);
      props.onItemChoose(item, props.typeItem as Type, chosen);
      drawAgain();
      return;
    }
    if (props.signleAnimation) chips.current?.scrollTo({ x: 0, animated: true });
    props.onItemChoose(item, props.typeItem as Type);
  };

  const items = shown.map((item, index) => (
    <Choice
      // biome-ignore lint/suspicious/noArrayIndexKey: names may repeat
      key={`${item.itemName}${index}`}
      item={item}
      chosen={isChosen(item)}
      disabled={props.isUploaded}
      onPress={() => press(item)}
    />
  ));
  return (
    <View ref={box} style={[styles.control, { paddingBottom: props.paddingBottom }, props.containerStyle, fault.edge]}>
      <FieldHead
        title={props.titleName}
        icon={props.titleName && props.iconName}
        isRequire={props.isRequire}
        hint={props.placeholder}
      />
      {props.isFilter && (
        <FormGroup
          editable
          placeholder="Tìm kiếm"
          value={filter.text}
          handleChangeForm={search}
          containerStyle={{ backgroundColor: colors.surface }}
        />
      )}
      {isHorizontal ? (
        <ScrollView
          ref={chips}
          horizontal
          showsHorizontalScrollIndicator={false}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={styles.line}
        >
          {items}
        </ScrollView>
      ) : (
        <View style={[styles.line, styles.lines]}>{items}</View>
      )}
      {mulipleChoose &&
        chosen.map((entry, index) => (
          <ChosenRow
            // biome-ignore lint/suspicious/noArrayIndexKey: when the rows move, each field starts anew with its number
            key={`${chosen.length} ${index}`}
            entry={entry}
            index={index}
            isUseEatDay={props.isUseEatDay}
            onDays={() => props.onChosenChange?.()}
            onRemove={() => {
              removeChosen(chosen, entry);
              drawAgain();
              props.onChosenChange?.();
            }}
          />
        ))}
    </View>
  );
}

const styles = StyleSheet.create({
  control: { gap: space.xs },
  line: { flexGrow: 1, gap: space.s },
  lines: { flexDirection: 'row', flexWrap: 'wrap' },
});
