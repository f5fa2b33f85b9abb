import { useState } from 'react';
import { SearchField } from '@/components/form/SearchField';
import { Tabs } from '@/components/tabs/Tabs';
import { isOn, listIn } from '@/core/format/read';
import type { Navigation, ScreenProps } from '@/core/navigation/navigation';
import { ToastError } from '@/core/overlay/toasts';
import { useAppState } from '@/core/state/store';
import type { ManagedEmployee } from '@/storage/employee/Employee';
import { space } from '@/Themes/tokens';
import { ConfirmsResigns } from '../../leave/approval/ConfirmsResigns';
import { dial } from '../../parts/contact';
import { useSettings } from '../settings';
import { ViewListSelect } from '../stores/ViewListSelect';
import { EmployeeList } from './EmployeeList';
import { EmployeesPage } from './EmployeesPage';
import { inOneList } from './looks';
import { useEmployees } from './useEmployees';

/** A supervisor's employees, their stores of the day, and those who want to resign. */
export function EmployeeManager({ navigation }: ScreenProps) {
  const title = useAppState((state) => state.kpiinfo.menuNameVN) || 'Nhân viên của tôi';
  const { hasStoreTab, hasApproval } = useSettings();
  const [index, setIndex] = useState(0);
  const employees = useEmployees();
  const tabs = [
    {
      key: 'employees',
      title: 'DS nhân viên',
      isShown: true,
      page: <OwnEmployees navigation={navigation} of={employees} />,
    },
    {
      key: 'stores',
      title: 'Cửa hàng đã chọn',
      isShown: hasStoreTab,
      page: <ViewListSelect employees={employees.data ?? []} />,
    },
    {
      key: 'resigns',
      title: 'Phê duyệt nghỉ việc',
      isShown: hasApproval,
      page: <ConfirmsResigns isShowHeader={false} />,
    },
  ];
  return (
    <EmployeesPage header={{ title, leftFunc: navigation.goBack }} busyText="Đang cập nhật dữ liệu" of={employees}>
      <Tabs
        tabs={tabs.filter(({ isShown }) => isShown)}
        index={index}
        onIndex={setIndex}
        swipe={false}
        renderPage={({ page }) => page}
      />
    </EmployeesPage>
  );
}

interface Props {
  navigation: Navigation;
  of: ReturnType<typeof useEmployees>;
}

function OwnEmployees({ navigation, of }: Props) {
  const [search, setSearch] = useState('');
  const openStores = (employee: ManagedEmployee) => {
    const dataStore = listIn(employee.dataStore) ?? [];
    if (!dataStore.length) return ToastError('Nhân viên này không có dữ liệu cửa hàng!');
    navigation.navigate('viewstore', { dataStore, employeeId: employee.employeeId, item: employee });
  };
  return (
    <>
      <SearchField
        placeholder="Tìm kiếm nhân viên"
        value={search}
        onChange={setSearch}
        containerStyle={{ margin: space.l, marginBottom: 0 }}
      />
      <EmployeeList
        rows={of.data ?? []}
        look={inOneList}
        search={search}
        of={of}
        onPress={(employee, index) => navigation.navigate('employeedetails', { employee, index: index + 1 })}
        actionsOf={(employee) => ({
          ...(isOn(employee.isUseStore) && { storefront: () => openStores(employee) }),
          create: () => navigation.navigate('editprofileemployee', { employee }),
          call: () => dial(employee.mobile ?? ''),
        })}
      />
    </>
  );
}
