import { useReducer, useRef, useState } from 'react';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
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
  /** Hears of every press; in the multiple mode with the chosen list, and of nothing else that changes there. */
  onItemChoose: (item: Item, typeItem: Type, chosen?: ChosenEntry<Item>[]) => void;
  /** Handed back with every choice. */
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
  /** Each press adds an entry to the chosen list, which gets its days under the chips. */
  mulipleChoose?: boolean;
  /** The screen's own list, edited in place. */
  defaultValueMulti?: ChosenEntry<Item>[] | null;
  isUseEatDay?: boolean;
  /** Hears of typed days and of removals, which that list alone shows. */
  onChosenChange?: () => void;
  /** The report is sent: the chips ignore presses. */
  isUploaded?: boolean;
  /** The column that it holds: a refusal of that leads here. */
  name?: string;
  /** The chips scroll back to their start after a choice. */
  signleAnimation?: boolean;
  paddingBottom?: number;
  containerStyle?: StyleProp<ViewStyle>;
}

export function MutipleItemSelected<Item extends ChoiceItem, Type = undefined>(props: Props<Item, Type>) {
  // The chosen list changes in place, so nothing may be remembered by its identity.
  'use no memo';
  const { dataItems, defaultValue, isHorizontal = true, mulipleChoose } = props;
  const colors = useColors();
  const box = useRef<View>(null);
  const fault = useFaultMark(props.name, box);
  const chips = useRef<ScrollView>(null);
  const [own, setOwn] = useState<ChosenEntry<Item>[]>([]);
  const [filter, setFilter] = useState({ text: '', items: dataItems });
  const [, drawAgain] = useReducer((times: number) => times + 1, 0);

  // A list that the screen has taken over is its own: when it clears that one, a new one starts.
  if (props.defaultValueMulti && own.length) setOwn([]);
  const chosen = props.defaultValueMulti ?? own;
  // New items show in full; the text stays in the field.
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

  const items = shown.map((item, place) => (
    <Choice
      // biome-ignore lint/suspicious/noArrayIndexKey: names may repeat
      key={`${item.itemName}${place}`}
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
        chosen.map((entry, place) => (
          <ChosenRow
            // biome-ignore lint/suspicious/noArrayIndexKey: when the rows move, each field starts anew with its number
            key={`${chosen.length} ${place}`}
            entry={entry}
            place={place}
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
