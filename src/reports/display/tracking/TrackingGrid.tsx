import { type ReactElement, use, useState } from 'react';
import { StyleSheet } from 'react-native';
import { FaultPlace, isAbout, useOnFault } from '@/components/form/fault';
import { GroupedList } from '@/components/list/GroupedList';
import type { Level } from '@/components/list/headed';
import type { Tab } from '@/components/tabs/TabBar';
import { Tabs } from '@/components/tabs/Tabs';
import { AppText } from '@/core/view/AppText';
import type { ItemOfVisit } from '@/storage/tracking/items';
import { font, space } from '@/Themes/tokens';
import { usualLevels } from './settings';

interface TrackingTab extends Tab {
  rows: readonly ItemOfVisit[];
}

export interface PlaceInList {
  index: number;
  /** The number of rows in the list. */
  totalRow: number;
}

interface Props<OneTab> {
  tabs: readonly OneTab[];
  levels?: readonly Level<ItemOfVisit>[];
  /** All items in their order. With them, a group that began in an earlier tab gets no second heading. */
  whole?: readonly ItemOfVisit[];
  /** Above the items of a tab, such as its photos. */
  renderHead?: (tab: OneTab) => ReactElement | false;
  renderRow: (row: ItemOfVisit, place: PlaceInList) => ReactElement;
}

/** The items of trackings in tabs, under headings, each as its report draws it. */
export function TrackingGrid<OneTab extends TrackingTab>(props: Props<OneTab>) {
  const { tabs, levels = usualLevels, whole, renderHead, renderRow } = props;
  const [index, setIndex] = useState(0);

  useOnFault(use(FaultPlace), (fault) => {
    const index = tabs.findIndex(({ rows }) => rows.some((row) => isAbout(fault, row, 'id')));
    if (index >= 0) setIndex(index);
  });

  return (
    <Tabs
      tabs={tabs}
      index={index}
      onIndex={setIndex}
      renderPage={(tab) => (
        <GroupedList
          rows={tab.rows}
          id="id"
          levels={levels}
          whole={whole}
          header={renderHead?.(tab) || undefined}
          footer={<AppText style={styles.end}>{tab.rows.length > 10 ? 'Đã xem hết' : ''}</AppText>}
          renderRow={(row, index) => renderRow(row, { index, totalRow: tab.rows.length })}
        />
      )}
    />
  );
}

const styles = StyleSheet.create({
  // Lets the user scroll the last fields out from under a floating button.
  end: { padding: space.l, paddingBottom: 180, textAlign: 'center', fontSize: font.small },
});
