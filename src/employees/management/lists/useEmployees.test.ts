import { act, renderHook, waitFor } from '@testing-library/react-native';
import { emit } from '@/core/events/events';
import { ToastError } from '@/core/overlay/toasts';
import { GetEmployeeManager, type ManagedEmployee } from '@/storage/employee/Employee';
import { useEmployees } from './useEmployees';

jest.mock('@/core/overlay/toasts');
jest.mock('@/storage/employee/Employee');

test('the list shows the changes of an employee even if it cannot be reloaded', async () => {
  const listed = [1, 2].map((employeeId) => ({ employeeId, mobile: '0900000000' }) as ManagedEmployee);
  jest.mocked(GetEmployeeManager).mockResolvedValueOnce(listed).mockRejectedValueOnce(new Error('offline'));
  const { result } = await renderHook(useEmployees);
  await waitFor(() => expect(result.current.data).toEqual(listed));
  const changed = { ...listed[1], employeeId: 2, mobile: '0911111111' };
  await act(async () => emit('UPDATE_LIST_PROFILE', changed));
  expect(ToastError).toHaveBeenCalledWith('offline');
  expect(result.current.data).toEqual([listed[0], changed]);
});
