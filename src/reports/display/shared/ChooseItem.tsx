import { ScrollView, StyleSheet, View } from 'react-native';
import { Pill } from '@/components/chips/Pill';
import { SheetTitle } from '@/components/sheets/SheetTitle';
import { registerSheet, type SheetProps } from '@/components/sheets/sheets';
import { space } from '@/Themes/tokens';
import type { DisplayReportRow } from './rows';

export interface Choice {
  ItemName: string | null;
}

/** The fields that are chosen, not typed. */
export type ChosenField = 'DisplayArea' | 'NoteProduct';

interface Payload {
  item: DisplayReportRow;
  keyValue: ChosenField;
  dataItem: readonly Choice[];
}

function ChooseItem({ payload: { item, keyValue, dataItem }, close }: SheetProps<Payload, string | null>) {
  return (
    <ScrollView contentContainerStyle={styles.sheet}>
      <SheetTitle>{item.ProductName ?? ''}</SheetTitle>
      <View style={styles.choices}>
        {dataItem.map(({ ItemName }) => {
          const isChosen = item[keyValue] === ItemName;
          return (
            <Pill key={ItemName} text={ItemName} chosen={isChosen} onPress={() => close(isChosen ? null : ItemName)} />
          );
        })}
      </View>
    </ScrollView>
  );
}

/** Returns the pressed name, null if it was already chosen, or undefined if nothing was pressed. */
export const chooseItem = registerSheet('action-item-sheet', ChooseItem);

const styles = StyleSheet.create({
  sheet: { paddingHorizontal: space.l, paddingBottom: space.l },
  choices: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: space.s },
});
