import { useState } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import { toggled } from '@/components/chips/ChipBar';
import { HeaderCustom } from '@/components/header/HeaderCustom';
import { PullDown } from '@/components/list/pullDown';
import { LoadingView } from '@/components/loading/LoadingView';
import { EmptyState } from '@/components/view/EmptyState';
import { Page } from '@/components/view/Page';
import { ConvertDateFromInt } from '@/core/format/dates';
import type { ScreenProps } from '@/core/navigation/navigation';
import { AppText } from '@/core/view/AppText';
import { useLoaded } from '@/core/view/useLoaded';
import { font, space } from '@/Themes/tokens';
import { type Line, linesOf } from './overview';
import { ShopHeading } from './ShopHeading';
import { StatusStrip } from './StatusStrip';
import { type ShopTodoRow, TaskAPI } from './TaskAPI';
import { TaskRow } from './TaskRow';
import { useStatuses } from './useStatuses';

/** The tasks of all stores, which can't be changed here. */
export function AllTodoList({ navigation }: ScreenProps) {
  const { shown, turn } = useStatuses();
  const { data: shops, isLoading, reload } = useLoaded(TaskAPI.ToDoListAll);
  const [opened, setOpened] = useState<ShopTodoRow[]>([]);
  const open = (shop: ShopTodoRow) => setOpened(toggled(opened, shop));
  const draw = (line: Line) => {
    if ('status' in line) return <StatusStrip status={line.status} />;
    if ('shop' in line) return <ShopHeading {...line} onPress={() => open(line.shop)} />;
    const { task, startsDay } = line;
    return (
      <>
        {startsDay && (
          <AppText style={styles.day}>{ConvertDateFromInt(task.taskDate, 'YYYYMMDD', 'YYYY-MM-DD')}</AppText>
        )}
        <TaskRow task={task} />
      </>
    );
  };
  return (
    <Page>
      <HeaderCustom
        isHome
        title="To-Do List"
        iconLeft="times"
        leftFunc={() => navigation.goBack()}
        iconMiddle="filter"
        middleFunc={turn}
      />
      <LoadingView isLoading={isLoading} title="Đang cập nhật dữ liệu" />
      <FlatList
        data={shops && linesOf(shown, shops, opened)}
        keyExtractor={(_, index) => String(index)}
        renderItem={({ item }) => draw(item)}
        ListEmptyComponent={
          isLoading ? undefined : <EmptyState text="Chưa tải được danh sách công việc" onRetry={reload} />
        }
        refreshControl={<PullDown refreshing={false} onRefresh={() => void reload()} />}
        contentContainerStyle={styles.list}
      />
    </Page>
  );
}

const styles = StyleSheet.create({
  list: { padding: space.l, gap: space.s },
  day: { fontSize: font.small, fontWeight: '600', paddingHorizontal: space.l, paddingTop: space.s },
});
