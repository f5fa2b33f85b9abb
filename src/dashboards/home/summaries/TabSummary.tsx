import { type ComponentType, useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ChipBar } from '@/components/chips/ChipBar';
import { LoadingView } from '@/components/loading/LoadingView';
import { TabBar } from '@/components/tabs/TabBar';
import { Card } from '@/components/view/Card';
import { DashboardAPI, TYPE_DASHBOARD } from '@/storage/dashboard/DashboardAPI';
import { deviceHeight } from '@/Themes/sizes';
import { space } from '@/Themes/tokens';
import type { RowsProps } from '../cards/card';
import { useFigures } from '../cards/useFigures';
import { codesWithin, type DashboardMenuRow } from './menu';
import type { SummaryProps } from './summary';
import { useOnSync } from './useOnSync';

type Rows = readonly object[];

export interface SummaryTab {
  code: string;
  title: string;
  Card: ComponentType<RowsProps<object>>;
  /** Hides the card if the reply has no row. */
  needsRow?: true;
  /** If it returns false, the reply leaves the card as it is. */
  isReadable?: (rows: Rows | undefined) => boolean;
}

interface Props extends SummaryProps {
  /** The tabs in their order. The first one is always shown, the others only if the menu offers them. */
  tabs: readonly [SummaryTab, ...SummaryTab[]];
  /** Shows tabs instead of chips. The first tab is then not loaded again at every sync. */
  joined?: boolean;
}

/** One card at a time, of those that the menu offers; its figures are loaded when its button is pressed. */
export function TabSummary({ navigation, isSyncing, tabs, joined }: Props) {
  const [code, setCode] = useState(tabs[0].code);
  const [replies, setReplies] = useState<Record<string, Rows | null>>({});
  const [running, setRunning] = useState(0);
  const codes = tabs.map((tab) => tab.code);
  const menu = useFigures(TYPE_DASHBOARD.Menu, (rows: DashboardMenuRow[] | undefined) =>
    codesWithin(rows?.[0]?.menuList, codes),
  );

  const load = async (tab: SummaryTab) => {
    setRunning((count) => count + 1);
    await DashboardAPI.DataSummary(tab.code, (rows) => {
      if (tab.isReadable?.(rows) ?? true) setReplies((known) => ({ ...known, [tab.code]: rows ?? null }));
    });
    setRunning((count) => count - 1);
  };
  const press = (tab: SummaryTab | undefined) => {
    if (running || !tab) return;
    setCode(tab.code);
    void load(tab);
  };
  const start = useEffectEvent(() => load(tabs[0]));
  useEffect(() => void start(), []);
  useOnSync(isSyncing, () => {
    void menu.reload();
    if (!joined) void load(tabs[0]);
  });

  const offered = tabs.filter((tab, index) => !index || menu.data?.includes(tab.code));
  const bar = joined ? (
    <TabBar
      filled
      tabs={offered.map(({ code: key, title }) => ({ key, title }))}
      index={offered.findIndex((tab) => tab.code === code)}
      onIndex={(index) => press(offered[index])}
    />
  ) : (
    <ChipBar
      chips={offered.map(({ code: id, title: name }) => ({ id, name }))}
      chosen={[code]}
      onPress={({ id }) => press(offered.find((tab) => tab.code === id))}
    />
  );
  return (
    <View>
      {bar}
      <Card style={[styles.panel, joined && styles.apart]}>
        {running ? (
          <LoadingView isLoading title=" " />
        ) : (
          <Shown tab={tabs.find((tab) => tab.code === code)} reply={replies[code]} navigation={navigation} />
        )}
      </Card>
    </View>
  );
}

interface ShownProps extends Pick<SummaryProps, 'navigation'> {
  tab: SummaryTab | undefined;
  /** Null if the reply had no list. */
  reply: Rows | null | undefined;
}

function Shown({ tab, reply = [], navigation }: ShownProps) {
  if (!tab || !reply || (tab.needsRow && !reply.length)) return null;
  return <tab.Card rows={reply} navigation={navigation} />;
}

const styles = StyleSheet.create({
  // The panel grows with its content. With a scroll view of its own inside that of the home, a part would stay hidden.
  panel: {
    minHeight: deviceHeight / 3,
    marginHorizontal: space.s,
    marginBottom: space.s,
    padding: 0,
    overflow: 'hidden',
  },
  apart: { marginTop: space.s },
});
