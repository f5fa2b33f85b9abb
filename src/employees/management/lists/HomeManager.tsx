import { useState } from 'react';
import { SearchField } from '@/components/form/SearchField';
import { Tabs } from '@/components/tabs/Tabs';
import { EmptyState } from '@/components/view/EmptyState';
import { groupedBy } from '@/core/format/lists';
import { searched } from '@/core/format/text';
import type { Navigation, ScreenProps } from '@/core/navigation/navigation';
import { useAppState } from '@/core/state/store';
import { space } from '@/Themes/tokens';
import { dial } from '../../parts/contact';
import { useSettings } from '../settings';
import { showRequests } from './ConfirmSheet';
import { EmployeeList } from './EmployeeList';
import { EmployeesPage } from './EmployeesPage';
import { inGroups } from './looks';
import { useEmployees } from './useEmployees';

/** A supervisor's employees, a tab for each of their groups. */
export function HomeManager({ navigation }: ScreenProps) {
  const title = useAppState((state) => state.kpiinfo.menuNameVN);
  const { hasApproval } = useSettings();
  const employees = useEmployees();
  const header = {
    title,
    leftFunc: navigation.goBack,
    iconRight: 'clipboard-check',
    rightFunc: hasApproval && showRequests,
  };
  return (
    <EmployeesPage header={header} busyText="Đang cập nhật danh sách nhân viên" of={employees}>
      <Groups navigation={navigation} of={employees} />
    </EmployeesPage>
  );
}

interface Props {
  navigation: Navigation;
  of: ReturnType<typeof useEmployees>;
}

function Groups({ navigation, of }: Props) {
  const [search, setSearch] = useState('');
  const [group, setGroup] = useState<string>();
  const found = searched(of.data ?? [], search, inGroups.searchIn);
  const tabs = [...groupedBy(found, 'groupType')].map(([name, rows]) => ({
    // Some employees may have no group, others an empty one.
    key: String(name),
    title: name,
    count: rows.length,
    rows,
  }));
  // A search changes the tabs, but the chosen group stays open while it has results.
  const index = Math.max(
    0,
    tabs.findIndex(({ key }) => key === group),
  );
  return (
    <>
      <SearchField
        placeholder="Tìm kiếm nhân viên"
        value={search}
        onChange={setSearch}
        containerStyle={{ margin: space.l }}
      />
      {!tabs.length && <EmptyState text="Không tìm thấy nhân viên" />}
      {tabs.length > 0 && (
        <Tabs
          tabs={tabs}
          index={index}
          onIndex={(next) => setGroup(tabs[next]?.key)}
          renderPage={({ rows }) => (
            <EmployeeList
              rows={rows}
              look={inGroups}
              of={of}
              onPress={(employee) => navigation.navigate('employeeedit', { employee })}
              actionsOf={({ mobile }) => ({ call: () => dial(mobile ?? '') })}
            />
          )}
        />
      )}
    </>
  );
}
