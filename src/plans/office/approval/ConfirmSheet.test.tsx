import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { confirm } from '@/core/overlay/dialogs';
import { OverlayHost } from '@/core/overlay/overlay';
import { configureStore } from '@/core/state/store';
import { type OfficeConfirmItem, WorkingPlanAPI } from '@/storage/plans/WorkingPlanAPI';
import { confirmRequests } from './ConfirmSheet';

jest.mock('@/core/overlay/dialogs');
jest.mock('@/core/overlay/toasts');
jest.mock('@/components/sheets/SheetFrame', () => ({ SheetFrame: 'View' }));

const asked = (typePage: OfficeConfirmItem['typePage'], detail: object): OfficeConfirmItem => ({
  typePage,
  titlePage: typePage,
  employeeId: 7,
  dataDetail: JSON.stringify([{ isConfirm: 1, ...detail }]),
});
const press = (name: string, index = 0) => fireEvent.press(screen.getAllByRole('button', { name })[index] as never);

test('after a lost send the requests load again, and a request that has changed loses its decision', async () => {
  jest.mocked(confirm).mockResolvedValue(true);
  const overtime = asked('OT', { OTNote: 'Kiểm kê' });
  const late = asked('LATE', { WPLate: '30 Phút' });
  const details = jest.spyOn(WorkingPlanAPI, 'OfficeDetailByConfirm').mockResolvedValue([overtime, late]);
  const send = jest.spyOn(WorkingPlanAPI, 'ConfirmPlanOffice');
  send.mockResolvedValue({ isAccepted: false, isLost: true, text: '' });
  await render(
    <Provider store={configureStore()}>
      <OverlayHost />
    </Provider>,
  );
  const employee = { EmployeeCode: null, EmployeeName: null, DataConfirm: [] };
  const onSent = jest.fn();
  await act(async () => void confirmRequests({ day: { date: '2027-03-01', dateView: null }, employee, onSent }));
  await press('Đồng ý');
  await press('Đồng ý', 1);
  // The employee has changed this request meanwhile, so nobody has approved it.
  const later = asked('LATE', { WPLate: '60 Phút' });
  details.mockResolvedValue([overtime, later]);
  await fireEvent.press(screen.getByText('Gửi'));
  expect(onSent).toHaveBeenCalledTimes(1);

  await press('Từ chối');
  await fireEvent.changeText(screen.getAllByLabelText('Ghi chú')[0] as never, 'Không cần');
  await fireEvent.press(screen.getByText('Gửi'));
  const sent = send.mock.lastCall?.[1].map(({ dataDetail }) => JSON.parse(dataDetail ?? '')[0]);
  expect(sent).toEqual([
    { isConfirm: 1, OTNote: 'Kiểm kê', OTConfirm: -1, OTConfirmNote: 'Không cần' },
    { isConfirm: 1, WPLate: '60 Phút' },
  ]);
});
