import { pickOne } from '@/components/pick/PickSheet';
import { phrase } from '@/core/format/text';
import type { Id } from '@/storage/rawReports/rawReports';
import { type ConfirmEmployee, everybody } from './rows';

interface Props {
  data: readonly ConfirmEmployee[];
  chosen: Id;
  actionResult: (employeeId: Id) => void;
}

/** Asks the manager whose trips to show. Choosing the same employee again shows the trips of everybody. */
export async function SearchActionSheet({ data, chosen, actionResult }: Props) {
  const employee = await pickOne({
    title: 'Danh sách nhân viên',
    rows: data.map((one) => ({ ...one, name: phrase`${one.employeeCode} - ${one.employeeName}` })),
    id: 'employeeId',
    name: 'name',
    numbering: '. ',
    searchFor: 'Tìm kiếm nhân viên',
    chosen: [chosen],
  });
  if (employee) actionResult(employee.employeeId === chosen ? everybody : employee.employeeId);
}
