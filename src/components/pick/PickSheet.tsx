import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { toggled } from '@/components/chips/ChipBar';
import { registerSheet, type SheetProps } from '@/components/sheets/sheets';
import { Button } from '@/components/view/Button';
import { AppText } from '@/core/view/AppText';
import { font, space } from '@/Themes/tokens';
import { type Choices, PickList } from './PickList';

export interface Choice<Row> extends Choices<Row> {
  title: string;
  /** Ids of the rows that are chosen now. */
  chosen?: readonly unknown[];
  /** Only for `pickSeveral`: saves each press at once, so that there is nothing to apply. */
  onPress?: (row: Row) => unknown;
}

type Row = Record<string, unknown>;
type Payload = Choice<Row> & { several: boolean };

function PickSheet({ payload, close }: SheetProps<Payload, Row | Row[]>) {
  const { title, several, onPress, ...choices } = payload;
  const { height } = useWindowDimensions();
  const [chosen, setChosen] = useState(payload.chosen ?? []);
  const press = (row: Row) => {
    if (!several) return close(row);
    setChosen(toggled(chosen, row[choices.id]));
    onPress?.(row);
  };
  const pickedRows = () => (choices.whole ?? choices.rows).filter((row) => chosen.includes(row[choices.id]));
  return (
    <View style={[styles.sheet, { height: height * 0.85 }]}>
      <AppText role="heading" style={styles.title}>
        {title}
      </AppText>
      <PickList {...choices} chosen={chosen} onPress={press} />
      {several && (
        <Button
          title={chosen.length && !onPress ? `(${chosen.length}) Áp dụng` : 'Trở về'}
          onPress={() => close(pickedRows())}
          style={styles.apply}
        />
      )}
    </View>
  );
}

const open = registerSheet('pick', PickSheet);

const show = <Result,>(choice: unknown, several: boolean) =>
  open({ ...(choice as Choice<Row>), several }) as Promise<Result | undefined>;

/** Asks for one of thousands of rows, such as an employee or a store. Returns undefined when the sheet is closed. */
export const pickOne = <Row extends object>(choice: Choice<Row>) => show<Row>(choice, false);

/** Asks for any number of rows, and returns them in the order of the list. */
export const pickSeveral = <Row extends object>(choice: Choice<Row>) => show<Row[]>(choice, true);

interface Way<Level, Row> {
  choiceOf: (level: Level) => Choice<Row>;
  take: (level: Level, row: Row) => void;
  /** Returns the next level, or undefined after the last one. */
  after: (level: Level) => Level | undefined;
}

/** Asks for one choice after another, such as province, district and ward, until the user closes a sheet. */
export async function pickOnwards<Level, Row extends object>(
  first: Level | undefined,
  { choiceOf, take, after }: Way<Level, Row>,
): Promise<void> {
  for (let level = first; level !== undefined; level = after(level)) {
    const choice = choiceOf(level);
    // Some levels have nothing to choose, such as those of a product without a subcategory.
    if (!choice.rows.length) continue;
    const row = await pickOne(choice);
    if (!row) return;
    take(level, row);
  }
}

const styles = StyleSheet.create({
  sheet: { flexShrink: 1 },
  title: { fontSize: font.title, fontWeight: '700', textAlign: 'center' },
  apply: { marginHorizontal: space.l, marginVertical: space.s },
});
