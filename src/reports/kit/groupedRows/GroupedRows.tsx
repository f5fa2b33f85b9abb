import { type ReactElement, type ReactNode, use, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FaultPlace, isAbout, useOnFault } from '@/components/form/fault';
import { SearchField } from '@/components/form/SearchField';
import { GroupedList } from '@/components/list/GroupedList';
import { Tabs } from '@/components/tabs/Tabs';
import { EmptyState } from '@/components/view/EmptyState';
import { groupedBy } from '@/core/format/lists';
import { useLater } from '@/core/view/useLater';
import { space } from '@/Themes/tokens';
import { GroupListData } from './GroupListData';
import { type ChoiceRule, choose, firstOfEach, type GroupedRow, type GroupKeys, isChosen, shownOf } from './grouping';

/** The group and the tab that a heading or a menu is for. */
export interface InView {
  group: { id: unknown; name: string };
  tab: { id: unknown; name: string };
}

interface Props<Row extends GroupedRow> {
  rows: readonly Row[];
  keys: GroupKeys;
  /** The column that identifies a row, so that a refusal can lead to it. */
  id: keyof Row & string;
  placeholder: string;
  searchIn: readonly (keyof Row & string)[];
  choice?: ChoiceRule;
  filter?: (row: Row) => boolean;
  allWithoutChoice?: boolean;
  /** A single group has no chip. */
  hidesOnlyGroup?: boolean;
  /** Hides tabs in which a search finds nothing. */
  searchesTabs?: boolean;
  /** Shows a count of 0 on empty tabs. */
  countsEmpty?: boolean;
  /** A search ends the choice of groups, and choosing a group ends the search. */
  searchOrChoice?: boolean;
  choiceEndsSearch?: boolean;
  refreshing?: boolean;
  onRefresh?: () => void;
  /** Gets a function that changes the rows, so that entries made a moment ago are not lost. */
  onChoose: (change: (rows: Row[]) => Row[]) => void;
  renderRow: (row: Row, index: number) => ReactElement;
  /**
   * Shown above the rows of a tab. `first` is the first row of the tab, `shown` are the rows that pass search and
   * filter.
   */
  renderHead?: (first: Row, inView: InView, shown: readonly Row[]) => ReactElement;
  /** Floats over the list. */
  renderMenu?: (inView: InView) => ReactNode;
}

/** Rows that the server has put into groups and tabs: chosen by chips, searched, and listed under headings. */
export function GroupedRows<Row extends GroupedRow>(props: Props<Row>) {
  const { rows, keys, id, searchIn, choice, filter, allWithoutChoice, searchesTabs, countsEmpty, searchOrChoice } =
    props;
  const { keyGroup, keyGroupName, keyTab, keyTabName } = keys;
  const [search, setSearch] = useState('');
  const [tab, setTab] = useState<unknown>();

  const find = (text: string, passes?: typeof filter) =>
    shownOf(rows, { search: text, searchIn, filter: passes, allWithoutChoice });
  const shown = find(useLater(search), filter);
  const byTab = groupedBy<GroupedRow, string>(shown, keyTab);
  const withTab = new Set((searchesTabs ? shown : find('', filter)).map((row) => row[keyTab]));
  const tabs = firstOfEach(find(''), keyTab)
    .filter((first) => withTab.has(first[keyTab]))
    .map((first) => {
      const own = (byTab.get(first[keyTab]) ?? []) as Row[];
      const title = String(first[keyTabName] ?? '');
      return { key: String(first[keyTab]), title, count: own.length || (countsEmpty ? 0 : undefined), first, own };
    });
  const index = Math.max(
    0,
    tabs.findIndex(({ first }) => first[keyTab] === tab),
  );
  const viewOf = (first: GroupedRow = {}): InView => ({
    group: { id: first[keyGroup], name: String(first[keyGroupName] ?? '') },
    tab: { id: first[keyTab], name: String(first[keyTabName] ?? '') },
  });

  const type = (text: string) => {
    setSearch(text);
    if (searchOrChoice && rows.some(isChosen)) props.onChoose((all) => all.map((row) => ({ ...row, isChooseTag: 0 })));
  };
  const chooseGroup = (group: unknown) => props.onChoose((all) => choose(all, keyGroup, group, choice));
  const press = (group: unknown) => {
    setTab(undefined);
    if (searchOrChoice || props.choiceEndsSearch) setSearch('');
    chooseGroup(group);
  };

  useOnFault(use(FaultPlace), (fault) => {
    const row = rows.find((one) => isAbout(fault, one, id));
    if (!row) return;
    setSearch('');
    setTab(row[keyTab]);
    if (!isChosen(row)) chooseGroup(row[keyGroup]);
  });

  // Headings leave marks on the rows, and issues, which have no headings, are sent back to the server as they came.
  const levels = keys.keySubTabName ? [{ by: keys.keySubTabName }] : undefined;
  return (
    <View style={styles.list}>
      <View style={styles.search}>
        <SearchField placeholder={props.placeholder} value={search} onChange={type} />
      </View>
      {firstOfEach(rows, keyGroup).length > (props.hidesOnlyGroup ? 1 : 0) && (
        <GroupListData
          dataMain={rows}
          listValue={shown}
          keyValue={keyGroup}
          keyName={keyGroupName}
          isMultiple={choice?.isMultiple}
          handlerChange={({ keyValue }) => press(keyValue)}
        />
      )}
      {tabs.length === 0 && <EmptyState text="Không có dữ liệu" />}
      {tabs.length > 0 && (
        <Tabs
          tabs={tabs}
          index={index}
          onIndex={(next) => setTab(tabs[next]?.first[keyTab])}
          renderPage={({ first, own }) => (
            <GroupedList
              rows={own}
              id={id}
              levels={levels}
              header={own.length ? props.renderHead?.(first, viewOf(first), own) : undefined}
              footer={<View style={styles.end} />}
              renderRow={props.renderRow}
              refreshing={props.refreshing}
              onRefresh={props.onRefresh}
            />
          )}
        />
      )}
      {props.renderMenu?.(viewOf(tabs[index]?.first))}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  search: { padding: space.l, paddingBottom: space.s },
  // Lets the user scroll the last rows out from under the menu.
  end: { height: 180 },
});
