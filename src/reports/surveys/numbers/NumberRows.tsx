import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SearchField } from '@/components/form/SearchField';
import { GroupedList } from '@/components/list/GroupedList';
import { Tabs } from '@/components/tabs/Tabs';
import { removeDuplicate } from '@/core/format/lists';
import { isOn } from '@/core/format/read';
import { finder } from '@/core/format/text';
import { CountRow } from '@/inputs/CountRow';
import { space } from '@/Themes/tokens';
import type { NumberRow, NumberSettings } from './rows';

interface Props {
  rows: readonly NumberRow[];
  settings: NumberSettings;
  isOpen: boolean;
  onChange: (row: NumberRow, inputValue: number | null) => void;
}

/** The numbers of a report, searched, and grouped under headings or tabs. */
export function NumberRows({ rows, settings, isOpen, onChange }: Props) {
  const { group1 = 'g1', name1 = 'itemName', isViewTab } = settings;
  const [search, setSearch] = useState('');
  const [index, setIndex] = useState(0);
  const found = finder(search);
  const shown = rows.filter(({ g1, g2, itemName }) => found(g1, g2, itemName));

  const listOf = (own: readonly NumberRow[], headings?: boolean) => (
    <GroupedList
      rows={own}
      search={search}
      levels={headings ? [{ by: group1 }] : undefined}
      extraData={isOpen}
      footer={<View style={styles.end} />}
      renderRow={(row, index) => (
        <CountRow
          label={String(row[name1] ?? row.itemName ?? '')}
          value={row.inputValue}
          index={index}
          total={own.length}
          isOpen={isOpen}
          hasSteps={row.upload !== 1}
          onChange={(value) => onChange(row, value)}
        />
      )}
    />
  );
  const tabs = removeDuplicate(rows, group1).map((first) => {
    const own = shown.filter((row) => row[group1] === first[group1]);
    const title = String(first[group1] ?? '');
    return { key: title, title, count: own.length || undefined, own };
  });
  return (
    <View style={styles.page}>
      <View style={styles.search}>
        <SearchField placeholder="Tìm kiếm" value={search} onChange={setSearch} />
      </View>
      {isOn(isViewTab) ? (
        <Tabs tabs={tabs} index={index} onIndex={setIndex} renderPage={({ own }) => listOf(own)} />
      ) : (
        listOf(shown, true)
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  search: { padding: space.l, paddingBottom: space.s },
  // Lets the user scroll the last rows out from under the menu.
  end: { height: 180 },
});
