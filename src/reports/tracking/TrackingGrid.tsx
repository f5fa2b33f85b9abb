import { type ReactElement, useState } from 'react';
import { StyleSheet } from 'react-native';
import { GroupedList } from '@/components/list/GroupedList';
import type { Level } from '@/components/list/headed';
import type { Tab } from '@/components/tabs/TabBar';
import { Tabs } from '@/components/tabs/Tabs';
import { AppText } from '@/core/view/AppText';
import type { ItemOfVisit } from '@/storage/tracking/items';
import { font, space } from '@/Themes/tokens';
import { usualLevels } from './settings';
import { TrackingItem, type TrackingItemProps } from './TrackingItem';

export interface TrackingTab extends Tab {
  rows: readonly ItemOfVisit[];
}

interface Props<OneTab> extends Pick<TrackingItemProps, 'byKeypad' | 'onChange'> {
  tabs: readonly OneTab[];
  levels?: readonly Level<ItemOfVisit>[];
  /** Above the items of a tab, such as its photos. */
  renderHead?: (tab: OneTab) => ReactElement | false;
}

/** The items of trackings by category, under headings, each with what the visit has of it. */
export function TrackingGrid<OneTab extends TrackingTab>(props: Props<OneTab>) {
  const { tabs, levels = usualLevels, renderHead, ...inputs } = props;
  const [index, setIndex] = useState(0);
  return (
    <Tabs
      tabs={tabs}
      index={index}
      onIndex={setIndex}
      renderPage={(tab) => (
        <GroupedList
          rows={tab.rows}
          levels={levels}
          header={renderHead?.(tab) || undefined}
          footer={<AppText style={styles.end}>{tab.rows.length > 10 ? 'Đã xem hết' : ''}</AppText>}
          renderRow={(row, place) => <TrackingItem row={row} index={place} total={tab.rows.length} {...inputs} />}
        />
      )}
    />
  );
}

const styles = StyleSheet.create({
  // The last fields come out from under a floating button.
  end: { padding: space.l, paddingBottom: 180, textAlign: 'center', fontSize: font.small },
});
