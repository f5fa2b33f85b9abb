import { type ReactElement, type ReactNode, useDeferredValue, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SearchField } from '@/components/form/SearchField';
import { GroupedList } from '@/components/list/GroupedList';
import { Tabs } from '@/components/tabs/Tabs';
import { groupedBy } from '@/core/format/lists';
import { space } from '@/Themes/tokens';
import { GroupListData } from './GroupListData';
import { type ChoiceRule, choose, firstOfEach, type GroupedRow, type GroupKeys, shownOf } from './grouping';

/** The group and the tab in view, for what is done with them. */
export interface InView {
  group: { id: unknown; name: string };
  tab: { id: unknown; name: string };
}

interface Props<Row extends GroupedRow> {
  rows: readonly Row[];
  keys: GroupKeys;
  placeholder: string;
  searchIn: readonly (keyof Row & string)[];
  choice?: ChoiceRule;
  filter?: (row: Row) => boolean;
  allWithoutChoice?: boolean;
  /** Tabs say so when they are empty. */
  countsEmpty?: boolean;
  onChoose: (rows: Row[]) => void;
  renderRow: (row: Row, index: number) => ReactElement;
  /** Above the rows of a tab, which its first row stands for. */
  renderHead?: (first: Row, inView: InView) => ReactElement;
  /** Floats over the list. */
  renderMenu?: (inView: InView) => ReactNode;
}

/** Rows that the server has put into groups and tabs: chosen by chips, searched, and listed under headings. */
export function GroupedRows<Row extends GroupedRow>(props: Props<Row>) {
  const { rows, keys, searchIn, choice, filter, allWithoutChoice, countsEmpty } = props;
  const [search, setSearch] = useState('');
  const [index, setIndex] = useState(0);

  const shown = shownOf(rows, { search: useDeferredValue(search), searchIn, filter, allWithoutChoice });
  const byTab = groupedBy<GroupedRow, string>(shown, keys.keyTab);
  // What a search leaves of a chosen group does not take its tabs away.
  const tabs = firstOfEach(
    countsEmpty ? shownOf(rows, { search: '', searchIn, allWithoutChoice }) : shown,
    keys.keyTab,
  );
  const shownTabs = tabs.map((first) => {
    const own = (byTab.get(first[keys.keyTab]) ?? []) as Row[];
    const title = String(first[keys.keyTabName] ?? '');
    return { key: String(first[keys.keyTab]), title, count: own.length || (countsEmpty ? 0 : undefined), first, own };
  });

  const tab = shownTabs[Math.min(index, shownTabs.length - 1)]?.first ?? {};
  const nameOf = (row: GroupedRow, id: string, name: string) => ({ id: row[id], name: String(row[name] ?? '') });
  const inView: InView = {
    group: nameOf(tab, keys.keyGroup, keys.keyGroupName),
    tab: nameOf(tab, keys.keyTab, keys.keyTabName),
  };
  const levels = [{ by: keys.keySubTabName }];
  return (
    <View style={styles.list}>
      <View style={styles.search}>
        <SearchField placeholder={props.placeholder} value={search} onChange={setSearch} />
      </View>
      {firstOfEach(rows, keys.keyGroup).length > 1 && (
        <GroupListData
          dataMain={rows}
          listValue={shown}
          keyValue={keys.keyGroup}
          keyName={keys.keyGroupName}
          isMultiple={choice?.isMultiple}
          handlerChange={({ keyValue }) => {
            setIndex(0);
            props.onChoose(choose(rows, keys.keyGroup, keyValue, choice));
          }}
        />
      )}
      {shownTabs.length > 0 && (
        <Tabs
          tabs={shownTabs}
          index={index}
          onIndex={setIndex}
          renderPage={({ first, own }) => (
            <GroupedList
              rows={own}
              levels={levels}
              header={own.length ? props.renderHead?.(first, inView) : undefined}
              footer={<View style={styles.end} />}
              renderRow={props.renderRow}
            />
          )}
        />
      )}
      {props.renderMenu?.(inView)}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  search: { padding: space.l, paddingBottom: space.s },
  // The last rows come out from under the menu.
  end: { height: 180 },
});
