import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { listIn } from '@/core/format/read';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { space, touch } from '@/Themes/tokens';
import { TitledCard } from '../../parts/TitledCard';
import type { StatisticProps } from '../types';
import type { DisplayChangeRow } from './changes';
import { GroupType } from './GroupType';
import { PieChartView, type ShareSlice } from './PieChartView';
import { ScreenTableDetails } from './ScreenTableDetails';

interface DisplayShareGroup {
  GroupId?: number | string | null;
  GroupName?: string | null;
  DataDetail?: ShareSlice[];
}

/** The shares in a store's displays for the chosen group, and what has changed there. */
export function DashboardDisplayShare({ info, navigation }: StatisticProps) {
  const [choice, choose] = useState<{ info: typeof info; GroupId: DisplayShareGroup['GroupId'] }>();
  const groups = listIn<DisplayShareGroup>(info.chartData) ?? [];
  // New data opens with its first group.
  const group = groups.find(({ GroupId }) => choice?.info === info && GroupId === choice.GroupId) ?? groups[0];
  const slices = listIn<ShareSlice>(group?.DataDetail) ?? [];
  return (
    <TitledCard icon="chart-pie" title={info.chartName}>
      <View style={styles.chips}>
        <GroupType
          dataMain={groups}
          keyValue="GroupId"
          keyName="GroupName"
          isChosen={({ GroupId }) => GroupId === group?.GroupId}
          handlerChange={({ GroupId }) => choose({ info, GroupId })}
        />
      </View>
      <Press role="link" onPress={() => navigation.navigate('displaydetails')} style={styles.link}>
        <AppText style={styles.text}>{'Chi tiết trưng bày -->'}</AppText>
      </Press>
      {/* The key gives each group a new chart, with the default slice selected. */}
      {slices.length > 0 && <PieChartView key={group?.GroupId} item={slices} />}
      <ScreenTableDetails data={listIn<DisplayChangeRow>(info.detailData) ?? []} groupName={group?.GroupName} />
    </TitledCard>
  );
}

const styles = StyleSheet.create({
  // The chips scroll to the edges of the card.
  chips: { marginHorizontal: -space.l },
  link: { minHeight: touch, justifyContent: 'center', alignSelf: 'flex-end' },
  text: { fontStyle: 'italic', textDecorationLine: 'underline' },
});
