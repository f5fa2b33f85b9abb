import { View } from 'react-native';
import { GroupedList } from '@/components/list/GroupedList';
import type { ManagedEmployee } from '@/storage/employee/Employee';
import { space } from '@/Themes/tokens';
import { EmployeeCard } from './EmployeeCard';
import type { Look } from './looks';
import type { useEmployees } from './useEmployees';

interface Props {
  rows: readonly ManagedEmployee[];
  look: Look;
  search?: string;
  /** Where the rows are from. */
  of: ReturnType<typeof useEmployees>;
  onPress: (employee: ManagedEmployee, index: number) => void;
  actionsOf: (employee: ManagedEmployee) => Record<string, () => unknown>;
}

export const EmployeeList = ({ rows, look, search, of: { isLoading, reload }, onPress, actionsOf }: Props) => (
  <GroupedList
    rows={rows}
    id="employeeId"
    search={search}
    searchIn={look.searchIn}
    empty="Không tìm thấy nhân viên"
    renderRow={(employee, index) => (
      <EmployeeCard
        employee={employee}
        index={index}
        look={look}
        onPress={() => onPress(employee, index)}
        actions={actionsOf(employee)}
      />
    )}
    refreshing={isLoading}
    refreshTitle="Cập nhật dữ liệu..."
    onRefresh={() => void reload()}
    footer={<View style={{ height: space.xxl }} />}
  />
);
