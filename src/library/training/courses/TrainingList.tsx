import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ChipBar } from '@/components/chips/ChipBar';
import { SearchField } from '@/components/form/SearchField';
import { HeaderCustom } from '@/components/header/HeaderCustom';
import { Icon } from '@/components/icon/Icon';
import { GroupedList } from '@/components/list/GroupedList';
import { ListRow } from '@/components/view/ListRow';
import { NoRows } from '@/components/view/NoRows';
import { Page } from '@/components/view/Page';
import { plainFinder } from '@/core/format/text';
import type { ScreenProps } from '@/core/navigation/navigation';
import { ToastError } from '@/core/overlay/toasts';
import { told } from '@/core/request/told';
import { useAppState, useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { useLoaded } from '@/core/view/useLoaded';
import { getListTraining, type TrainingItem } from '@/storage/library/courses';
import { font, space } from '@/Themes/tokens';
import { linksOf, positionOf, positionsOf } from './courses';

/** The training courses of a store by the position that they are for. */
export function TrainingList({ navigation, route }: ScreenProps<{ titlePage?: string } | undefined>) {
  const menu = useAppState((state) => state.kpiinfo);
  const shopId = useAppState((state) => state.shopinfo?.shopId);
  const [chosen, setChosen] = useState<string>();
  const [search, setSearch] = useState('');
  /** False after another position was chosen: all its courses are shown until the text in the search field changes. */
  const [isSearched, setSearched] = useState(false);
  const find = (text: string) => {
    setSearch(text);
    setSearched(true);
  };
  const choose = (position?: string) => {
    setChosen(position);
    setSearched(false);
  };

  const { data, isLoading, hasFailed, reload } = useLoaded(async () => {
    if (!shopId) return void ToastError('Hệ thống chưa lấy được dữ liệu cửa hàng', 'Thông báo', 'top');
    const found = await getListTraining().catch(told);
    if (found) choose();
    return found;
  });
  const courses = data ?? [];
  const positions = positionsOf(courses);
  const position = chosen ?? positions[0];
  const open = async (course: TrainingItem) => navigation.navigate('trainingaction', await linksOf(course, shopId));
  return (
    <Page>
      <HeaderCustom title={route.params?.titlePage || menu.menuNameVN} leftFunc={navigation.goBack} />
      <SearchField placeholder="Tìm kiếm" value={search} onChange={find} />
      <ChipBar
        chips={positions.map((name) => ({ id: name, name }))}
        chosen={position ? [position] : []}
        onPress={({ name }) => choose(name)}
      />
      <GroupedList
        rows={courses.filter((course) => positionOf(course) === position)}
        id="title"
        search={isSearched ? search : ''}
        searchIn={['title']}
        find={plainFinder}
        renderRow={(course) => <CourseRow course={course} onPress={() => open(course)} />}
        empty={courses.length ? 'Không tìm thấy' : ''}
        refreshing={isLoading}
        refreshTitle="Đang cập nhật dữ liệu"
        onRefresh={reload}
        footer={
          isLoading || courses.length ? undefined : (
            <NoRows text="Chưa có khóa đào tạo" icon="graduation-cap" isKnown={!hasFailed} onRetry={reload} />
          )
        }
      />
    </Page>
  );
}

function CourseRow({ course, onPress }: { course: TrainingItem; onPress: () => unknown }) {
  const { accent, greylight } = useColors();
  return (
    <Press onPress={onPress}>
      <ListRow style={styles.row}>
        <View style={styles.texts}>
          <AppText style={styles.title}>{course.title}</AppText>
          {!!course.descriptionName && (
            <AppText style={[styles.description, { color: greylight }]}>{course.descriptionName}</AppText>
          )}
        </View>
        <Icon name="chevron-right" size={16} color={accent} />
      </ListRow>
    </Press>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 56 },
  texts: { flex: 1, gap: space.xs },
  title: { fontWeight: '700' },
  description: { fontSize: font.small, fontStyle: 'italic' },
});
