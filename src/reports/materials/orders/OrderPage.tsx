import { Children, type ReactElement, type ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { FaultPlace, type useFault } from '@/components/form/fault';
import { HeaderCustom } from '@/components/header/HeaderCustom';
import { GroupedList } from '@/components/list/GroupedList';
import { TabForm } from '@/components/tabs/TabForm';
import { Page } from '@/components/view/Page';
import { useColors } from '@/core/state/store';
import { space } from '@/Themes/tokens';
import type { Line } from './line';
import { type Stage, Timeline } from './Timeline';

interface Props {
  title: string;
  iconLeft?: string;
  onLeave: () => void;
  /** The titles of the two tabs. */
  tabs: readonly [stages: string, lines: string];
  stages: readonly Stage[];
  lines: readonly Line[];
  renderLine: (line: Line, index: number) => ReactElement;
  fault: ReturnType<typeof useFault>[0];
  /** The buttons for what can be done with the order. */
  children: ReactNode;
}

/** The page of an order: its stages and its lines. */
export function OrderPage({ title, iconLeft, onLeave, tabs, stages, lines, renderLine, fault, children }: Props) {
  const { height } = useWindowDimensions();
  const { light, grayLight } = useColors();
  return (
    <Page>
      <HeaderCustom title={title} iconLeft={iconLeft} leftFunc={onLeave} />
      <FaultPlace value={fault}>
        <TabForm
          routes={tabs.map((name, index) => ({ key: String(index), title: name }))}
          // Otherwise a swipe on a line would change the tab instead of uncovering the line's button.
          swipeEnabled={false}
          pageOf={() => 1}
          renderScene={({ key }) =>
            key === '0' ? (
              <Timeline stages={stages} />
            ) : (
              <GroupedList
                rows={lines}
                id="POPId"
                empty="Không có vật liệu"
                renderRow={renderLine}
                header={<View style={{ height: space.s }} />}
                footer={<View style={{ height: height * 0.4 }} />}
              />
            )
          }
        />
      </FaultPlace>
      {Children.toArray(children).length > 0 && (
        <View style={[styles.actions, { backgroundColor: light, borderColor: grayLight }]}>{children}</View>
      )}
    </Page>
  );
}

const styles = StyleSheet.create({
  actions: { flexDirection: 'row', gap: space.m, padding: space.m, borderTopWidth: StyleSheet.hairlineWidth },
});
