import { useState } from 'react';
import { SearchField } from '@/components/form/SearchField';
import { HeaderCustom } from '@/components/header/HeaderCustom';
import { GroupedList } from '@/components/list/GroupedList';
import { LoadingView } from '@/components/loading/LoadingView';
import { NoRows } from '@/components/view/NoRows';
import { Page } from '@/components/view/Page';
import { phrase } from '@/core/format/text';
import type { ScreenProps } from '@/core/navigation/navigation';
import { ToastError } from '@/core/overlay/toasts';
import { useAppState } from '@/core/state/store';
import type { CoachingEmployeeRow } from '@/storage/library/coaching';
import { EmployeeCard } from './EmployeeCard';
import { showScores } from './FieldCoachingDetails';
import { evaluationsOf, isChosen, withChoice } from './scores';
import { useCoaching } from './useCoaching';

/** The employees of a store, whom their supervisor evaluates. */
export function FieldCoachingForEmployee({ navigation }: ScreenProps) {
  const menu = useAppState((state) => state.kpiinfo);
  const { employees, error, load, change, send } = useCoaching();
  const [search, setSearch] = useState('');
  const indexOf = (employee: CoachingEmployeeRow) => employees?.indexOf(employee) ?? -1;

  const open = (employee: CoachingEmployeeRow) => {
    const { EmployeeCode, EmployeeName } = employee;
    const index = indexOf(employee);
    if (evaluationsOf(employee).some(isChosen)) {
      return showScores({
        employee,
        onChange: (make) => change(index, (now) => ({ ...now, DataSurvey: JSON.stringify(make(now)) })),
        onSend: (criteria) => send(index, criteria),
      });
    }
    ToastError(phrase`Bạn chưa chọn bài đánh giá của ${EmployeeCode} - ${EmployeeName} trước khi đánh giá tiêu chí`);
  };
  return (
    <Page>
      <HeaderCustom title={menu.menuNameVN} leftFunc={navigation.goBack} />
      <SearchField placeholder="Tìm kiếm nhân viên" value={search} onChange={setSearch} />
      <LoadingView isLoading={!employees} title="Đang cập nhật dữ liệu" />
      {employees?.length === 0 && <NoRows text="Chưa có nhân viên" icon="users" isKnown={!error} onRetry={load} />}
      <GroupedList
        rows={employees ?? []}
        search={search}
        searchIn={['EmployeeName']}
        renderRow={(employee) => (
          <EmployeeCard
            employee={employee}
            onOpen={() => open(employee)}
            onChoose={(index, isSelected) => change(indexOf(employee), (now) => withChoice(now, index, isSelected))}
          />
        )}
        empty={employees?.length ? 'Không tìm thấy' : ''}
      />
    </Page>
  );
}
