import { useEffect, useState } from 'react';
import { ChipBar } from '@/components/chips/ChipBar';
import { HeaderCustom } from '@/components/header/HeaderCustom';
import { LoadingView } from '@/components/loading/LoadingView';
import { chooseMonth } from '@/components/period/MonthSheet';
import { EmptyState } from '@/components/view/EmptyState';
import { Page } from '@/components/view/Page';
import { phrase } from '@/core/format/text';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useAppState } from '@/core/state/store';
import { useSelection } from '@/core/view/useSelection';
import { WARNING_CONNECT_SERVER } from '@/editions/config';
import { forgetShared } from '../viewer/photoActions';
import { FloatActionButton } from './FloatActionButton';
import type { ServerPhoto } from './monthPhotos';
import { useMonthPhotos } from './useMonthPhotos';
import { ViewByGroup } from './ViewByGroup';

/** The photos that the server has of a report, month by month. */
export function PhotoSystemReport({ navigation }: ScreenProps) {
  const { id, menuNameVN } = useAppState((state) => state.kpiinfo);
  const { month, choose, groups, isLoading, reload } = useMonthPhotos(id);
  const [groupIndex, setGroupIndex] = useState(0);
  const [isMenuOpen, setMenuOpen] = useState(false);
  const selection = useSelection<ServerPhoto>();
  const group = groups?.[groupIndex];
  useEffect(() => () => void forgetShared(), []);

  const showGroup = (next: number) => {
    selection.end();
    setGroupIndex(next);
  };
  const search = async () => {
    setMenuOpen(false);
    const chosen = await chooseMonth(month);
    if (!chosen) return;
    showGroup(0);
    choose(chosen);
  };
  return (
    <Page>
      <HeaderCustom
        title={menuNameVN || 'Danh sách hình ảnh báo cáo'}
        subTitle={phrase`${month.monthname} - ${month.yearname}`}
        leftFunc={() => navigation.goBack()}
      />
      <LoadingView isLoading={isLoading} />
      {!groups && !isLoading && <EmptyState text={WARNING_CONNECT_SERVER} onRetry={reload} />}
      {groups?.length === 0 && <EmptyState icon="images" text="Chưa có dữ liệu hình ảnh" />}
      {group && (
        <>
          <ChipBar
            chips={groups.map(({ name, photos }, at) => ({ id: at, name, count: photos.length }))}
            chosen={[groupIndex]}
            onPress={(chip) => showGroup(chip.id)}
          />
          <ViewByGroup key={`${month.year} ${month.month} ${groupIndex}`} photos={group.photos} selection={selection} />
        </>
      )}
      {!selection.isOn && (
        <FloatActionButton isOpen={isMenuOpen} showMenu={() => setMenuOpen(!isMenuOpen)} onSearch={search} />
      )}
    </Page>
  );
}
