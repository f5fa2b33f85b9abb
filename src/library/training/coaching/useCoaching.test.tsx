import { act, renderHook, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { TODAY } from '@/core/format/dates';
import { bindController } from '@/core/state/actions';
import { configureStore } from '@/core/state/store';
import { eraseDatabases } from '@/platform/sqlite/index.fake';
import { UpGradeDB } from '@/storage/database';
import { useCoaching } from './useCoaching';

jest.mock('@/core/overlay/toasts');

test('the scores of two employees without a code stay apart', async () => {
  eraseDatabases();
  await UpGradeDB();
  const employees = ['Hà', 'Mai'].map((EmployeeName) => ({ EmployeeCode: null, EmployeeName, DataSurvey: '[]' }));
  const copy = { statusId: 200, data: [{ jsonData: JSON.stringify(employees) }] };
  globalThis.fetch = async (address) =>
    Response.json(String(address).includes('reportbyshop') ? copy : { status: 200, messeger: 'ok' });
  const store = configureStore();
  const controller = bindController(store.dispatch);
  await controller.SetShopInfo({ shopId: 5, auditDate: TODAY });
  await controller.SetKpiInfo({ id: 772 });
  const { result } = await renderHook(useCoaching, {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  await waitFor(() => expect(result.current.employees).toHaveLength(2));

  const { change, send } = result.current;
  await act(async () => change(1, (employee) => ({ ...employee, DataSurvey: '[{"ItemValue":"8"}]' })));
  await act(async () => void (await send(1, [])));
  expect(result.current.employees).toEqual([
    employees[0],
    { ...employees[1], DataSurvey: '[{"ItemValue":"8"}]', isUploaded: 1 },
  ]);
});
