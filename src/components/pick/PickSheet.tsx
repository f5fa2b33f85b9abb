import { useDeferredValue, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { toggled } from '@/components/chips/ChipBar';
import { SearchField } from '@/components/form/SearchField';
import { Icon } from '@/components/icon/Icon';
import { GroupedList } from '@/components/list/GroupedList';
import { registerSheet, type SheetProps, showSheet } from '@/components/sheets/sheets';
import { Button } from '@/components/view/Button';
import type { finder } from '@/core/format/text';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { font, space } from '@/Themes/tokens';

type Field<Row> = keyof Row & string;

export interface Choice<Row> {
  title: string;
  rows: readonly Row[];
  /** What a search looks through when that is more than the rows. */
  whole?: readonly Row[];
  id: Field<Row>;
  name: Field<Row>;
  /** A second line such as a code or an address; the search looks there too. */
  note?: Field<Row>;
  /** Only the search looks there. */
  code?: Field<Row>;
  /** Headings; the rows come sorted by it. */
  group?: Field<Row>;
  /** Ids of the rows that are chosen now. */
  chosen?: readonly unknown[];
  /** Stands between the number of a row and its name; without it the rows have no numbers. */
  numbering?: '. ' | ') ';
  /** What the search field asks for. */
  searchFor?: string;
  /** Of several: keeps each press at once, so that there is nothing to apply. */
  onPress?: (row: Row) => unknown;
  /** Searches in another way. */
  find?: typeof finder;
}

type Row = Record<string, unknown>;
type Payload = Choice<Row> & { several: boolean };

function PickSheet({ payload, close }: SheetProps<Payload, Row | Row[]>) {
  const { title, whole = payload.rows, id, name, note, code, group, numbering, find, several } = payload;
  const { height } = useWindowDimensions();
  const [search, setSearch] = useState('');
  // The list begins to search a moment after the letter was typed, too.
  const rows = useDeferredValue(search) ? whole : payload.rows;
  const [chosen, setChosen] = useState(payload.chosen ?? []);
  const press = (row: Row) => {
    if (!several) return close(row);
    setChosen(toggled(chosen, row[id]));
    payload.onPress?.(row);
  };
  return (
    <View style={[styles.sheet, { height: height * 0.85 }]}>
      <AppText role="heading" style={styles.title}>
        {title}
      </AppText>
      <SearchField
        placeholder={payload.searchFor ?? 'Tìm kiếm'}
        value={search}
        onChange={setSearch}
        containerStyle={styles.search}
      />
      <GroupedList
        rows={rows}
        levels={group ? [{ by: group }] : []}
        search={search}
        searchIn={[name, note, code].filter((field) => field !== undefined)}
        find={find}
        empty="Không tìm thấy"
        extraData={chosen}
        renderRow={(row, place) => (
          <PickRow
            name={(numbering ? place + 1 + numbering : '') + String(row[name] ?? '')}
            note={note && String(row[note] ?? '')}
            chosen={chosen.includes(row[id])}
            onPress={() => press(row)}
          />
        )}
      />
      {several && (
        <Button
          title={chosen.length && !payload.onPress ? `(${chosen.length}) Áp dụng` : 'Trở về'}
          onPress={() => close(whole.filter((row) => chosen.includes(row[id])))}
          style={styles.apply}
        />
      )}
    </View>
  );
}

interface PickRowProps {
  name: string;
  note?: string;
  chosen: boolean;
  onPress: () => void;
}

function PickRow({ name, note, chosen, onPress }: PickRowProps) {
  const colors = useColors();
  return (
    <Press aria-pressed={chosen} onPress={onPress} style={[styles.row, { borderColor: colors.grayLight }]}>
      <View style={styles.texts}>
        <AppText style={chosen && { fontWeight: '700', color: colors.accent }}>{name}</AppText>
        {!!note && <AppText style={[styles.note, { color: colors.greylight }]}>{note}</AppText>}
      </View>
      {chosen && <Icon name="check" size={16} color={colors.accent} />}
    </Press>
  );
}

registerSheet('pick', PickSheet);

const show = <Result,>(choice: unknown, several: boolean) =>
  showSheet<Result>('pick', { ...(choice as Choice<Row>), several });

/** Asks for one of thousands of rows: an employee, a store, a product. Nothing when the sheet is closed. */
export const pickOne = <Row extends object>(choice: Choice<Row>) => show<Row>(choice, false);

/** Asks for any number of rows, in their order. */
export const pickSeveral = <Row extends object>(choice: Choice<Row>) => show<Row[]>(choice, true);

interface Way<Level, Row> {
  choiceOf: (level: Level) => Choice<Row>;
  take: (level: Level, row: Row) => void;
  /** What is asked for next; nothing when the way ends. */
  after: (level: Level) => Level | undefined;
}

/** Asks for one thing after another, such as a product through its classes, as long as the user chooses. */
export async function pickOnwards<Level, Row extends object>(
  first: Level | undefined,
  { choiceOf, take, after }: Way<Level, Row>,
): Promise<void> {
  for (let level = first; level !== undefined; level = after(level)) {
    const choice = choiceOf(level);
    // Not every product has all classes.
    if (!choice.rows.length) continue;
    const row = await pickOne(choice);
    if (!row) return;
    take(level, row);
  }
}

const styles = StyleSheet.create({
  sheet: { flexShrink: 1 },
  title: { fontSize: font.title, fontWeight: '700', textAlign: 'center' },
  search: { marginHorizontal: space.l, marginVertical: space.s },
  row: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
    paddingHorizontal: space.l,
    paddingVertical: space.s,
    borderBottomWidth: StyleSheet.hairlineWidth,
  },
  texts: { flex: 1, gap: 2 },
  note: { fontSize: font.small },
  apply: { marginHorizontal: space.l, marginVertical: space.s },
});
