import { useState } from 'react';
import { WeekStrip } from '@/components/calendar/WeekStrip';
import { HeaderCustom } from '@/components/header/HeaderCustom';
import { GroupedList } from '@/components/list/GroupedList';
import { PeriodBody } from '@/components/period/PeriodBody';
import { Page } from '@/components/view/Page';
import type { ScreenProps } from '@/core/navigation/navigation';
import { modes } from './groups';
import { HistoryCard } from './HistoryCard';
import { HistoryChooser } from './HistoryChooser';
import { askMode } from './ModeSheet';
import { useHistory } from './useHistory';

interface Params {
  /** "YYYY-MM-DD". Default: today. */
  planDate?: string;
  title?: string;
}

/** The attendance marks that the server has of a day, for the employees and stores that the user may see. */
export function AttendantResult({ navigation, route }: ScreenProps<Params | undefined>) {
  const { planDate, title } = route.params ?? {};
  const { day, data, mode, setMode, choice, choose, rows, refresh } = useHistory(planDate);
  const [isChoosing, setChoosing] = useState(false);
  const { by, label, heading } = modes[mode];
  return (
    <Page>
      <HeaderCustom
        title={title || 'Lịch sử chấm công'}
        leftFunc={navigation.goBack}
        iconMiddle="search"
        middleFunc={() => setChoosing(true)}
        iconRight="sort-alpha-down"
        rightFunc={() => askMode({ mode, onMode: setMode })}
      />
      <WeekStrip day={day.period} onDay={day.show} />
      <PeriodBody of={day} busyText="Đang cập nhật dữ liệu">
        {() => (
          <GroupedList
            rows={rows}
            levels={[{ by, title: (row) => `${heading}${row[label] ?? ''}` }]}
            renderRow={(row) => <HistoryCard row={row} mode={mode} />}
            onRefresh={refresh}
          />
        )}
      </PeriodBody>
      <HistoryChooser
        visible={isChoosing}
        data={data}
        mode={mode}
        choice={choice}
        onChoose={choose}
        onClose={() => setChoosing(false)}
      />
    </Page>
  );
}
