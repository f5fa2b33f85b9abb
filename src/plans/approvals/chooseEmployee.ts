import { pickOne } from '@/components/pick/PickSheet';

interface Person {
  id: unknown;
  name: string | null;
}

const everybody = { id: '', name: 'Tất cả nhân viên' };

/** Lets the user choose whose requests are shown. The id "" stands for all employees. */
export const chooseEmployee = <Employee extends Person>(employees: readonly Employee[], chosen: unknown) =>
  pickOne<Person>({
    title: 'Danh sách nhân viên',
    rows: [everybody, ...employees],
    id: 'id',
    name: 'name',
    searchFor: 'Tìm kiếm ...',
    chosen: [chosen],
  });
