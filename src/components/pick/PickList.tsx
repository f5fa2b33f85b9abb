import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SearchField } from '@/components/form/SearchField';
import { Icon } from '@/components/icon/Icon';
import { GroupedList } from '@/components/list/GroupedList';
import type { Level } from '@/components/list/headed';
import type { finder } from '@/core/format/text';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { useLater } from '@/core/view/useLater';
import { font, space } from '@/Themes/tokens';

type Field<Row> = keyof Row & string;

export interface Choices<Row> {
  rows: readonly Row[];
  /** All rows that a search looks through, if `rows` is only a part of them. */
  whole?: readonly Row[];
  id: Field<Row>;
  name: Field<Row>;
  /** A second line such as a code or an address; the search looks there too. */
  note?: Field<Row>;
  /** A field that is searched, but not shown. */
  code?: Field<Row>;
  /** Headings. The rows have to be sorted by their fields. */
  levels?: readonly Level<Row>[];
  /** Numbers the rows, with this text after each number. */
  numbering?: '. ' | ') ';
  /** The placeholder of the search field. */
  searchFor?: string;
  /** Replaces the usual search. */
  find?: typeof finder;
}

interface Props<Row> extends Choices<Row> {
  /** The ids drawn as chosen. */
  chosen: readonly unknown[];
  onPress: (row: Row) => void;
}

/** A list of thousands of rows to choose from, with a search field. */
export function PickList<Row extends object>(props: Props<Row>) {
  const { whole = props.rows, id, name, note, code, levels, numbering, searchFor = 'Tìm kiếm', find } = props;
  const [search, setSearch] = useState('');
  // Deferred like the search in the list, so that both change together.
  const rows = useLater(search) ? whole : props.rows;
  return (
    <>
      <SearchField placeholder={searchFor} value={search} onChange={setSearch} containerStyle={styles.search} />
      <GroupedList
        rows={rows}
        levels={levels}
        search={search}
        searchIn={[name, note, code].filter((field) => field !== undefined)}
        find={find}
        empty="Không tìm thấy"
        extraData={props.chosen}
        renderRow={(row, index) => (
          <PickRow
            name={(numbering ? index + 1 + numbering : '') + String(row[name] ?? '')}
            note={note && String(row[note] ?? '')}
            chosen={props.chosen.includes(row[id])}
            onPress={() => props.onPress(row)}
          />
        )}
      />
    </>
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

const styles = StyleSheet.create({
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
});
