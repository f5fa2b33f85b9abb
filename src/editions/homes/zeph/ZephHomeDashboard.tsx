import { useState } from 'react';
import { ScrollView } from 'react-native';
import { PullDown } from '@/components/list/pullDown';
import { useColors } from '@/core/state/store';
import { space } from '@/Themes/tokens';
import { DailySummary } from './DailySummary';

/** The day's figures; pulled down, they are loaded again. */
export function ZephHomeDashboard() {
  const { light } = useColors();
  const [isLoading, setLoading] = useState(false);
  const reload = () => setLoading(!isLoading);
  return (
    <ScrollView
      refreshControl={<PullDown refreshing={false} title="Đang cập nhật dữ liệu" onRefresh={reload} />}
      style={{ backgroundColor: light }}
      contentContainerStyle={{ padding: space.m, gap: space.s }}
    >
      <DailySummary isLoading={isLoading} />
    </ScrollView>
  );
}
