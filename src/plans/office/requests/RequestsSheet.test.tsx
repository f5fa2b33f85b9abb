import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { confirm } from '@/core/overlay/dialogs';
import { OverlayHost } from '@/core/overlay/overlay';
import { ToastError, ToastSuccess } from '@/core/overlay/toasts';
import { configureStore } from '@/core/state/store';
import { type OfficeDayItem, type OfficeItemDetail, WorkingPlanAPI } from '@/storage/plans/WorkingPlanAPI';
import { showRequests } from './RequestsSheet';

jest.mock('@/core/overlay/dialogs');
jest.mock('@/core/overlay/toasts');
jest.mock('@/components/sheets/SheetFrame', () => ({ SheetFrame: 'View' }));

const DataShift = ['AL', 'UL'].map((ShiftCode) => ({ ShiftCode, ShiftName: 'Nghỉ' }));
const dayWith = (detail: OfficeItemDetail): OfficeDayItem[] => [
  {
    typePage: 'OFF',
    titlePage: 'Nghỉ phép',
    planId: 5,
    isChange: 1,
    dataDetail: JSON.stringify([{ DataShift, ...detail }]),
  },
];
const stands = { WPConfirm: 3, WPChangeShift: 'AL', WPChangeNote: 'Việc nhà' };

const load = jest.spyOn(WorkingPlanAPI, 'PlanOfficeDetailByDay');
const send = jest.spyOn(WorkingPlanAPI, 'PlanOfficeRegister');
beforeEach(() => {
  jest.clearAllMocks();
  send.mockResolvedValue({ isAccepted: false, isLost: true, text: 'lost' });
});

const press = (text: string) => fireEvent.press(screen.getByText(text));
async function openForm(detail: OfficeItemDetail) {
  load.mockResolvedValue(dayWith(detail));
  await render(
    <Provider store={configureStore()}>
      <OverlayHost />
    </Provider>,
  );
  await act(async () => void showRequests({ cell: { DayOfWeek: 1, ShiftType: null }, onChange: jest.fn() }));
  await press('Nghỉ phép');
}

test.each<[string, OfficeItemDetail | undefined, boolean]>([
  ['has it as it was entered', stands, true],
  ['has another kind of leave', { ...stands, WPChangeShift: 'UL' }, false],
  ['has another reason', { ...stands, WPChangeNote: 'Đám cưới' }, false],
  ['has none that waits', { ...stands, WPConfirm: 0 }, false],
  ['does not load', undefined, false],
])(
  'a lost request is done if its day has it, otherwise it can be changed and sent again: the day %s',
  async (_, detail, isThere) => {
    await openForm({});
    await press('AL - Nghỉ');
    await fireEvent.changeText(screen.getByLabelText('Lý do xin nghỉ'), 'Việc nhà ');
    if (detail) load.mockResolvedValue(dayWith(detail));
    else load.mockRejectedValue(new Error('away'));
    await press('Gửi');
    expect(ToastSuccess).toHaveBeenCalledTimes(isThere ? 1 : 0);
    if (isThere) return expect(screen.queryByText('Gửi')).toBeNull();

    expect(ToastError).toHaveBeenLastCalledWith('lost');
    await press('UL - Nghỉ');
    await press('Gửi');
    expect(send.mock.calls.map(([, body]) => body)).toMatchObject([{ shiftCode: 'AL' }, { shiftCode: 'UL' }]);
  },
);

test('a lost withdrawal is done when the day has no request any more', async () => {
  jest.mocked(confirm).mockResolvedValue(true);
  await openForm(stands);
  await press('Hủy yêu cầu');
  expect(ToastError).toHaveBeenCalledTimes(1);
  load.mockResolvedValue(dayWith({}));
  await press('Hủy yêu cầu');
  expect(send).toHaveBeenCalledTimes(2);
  expect(ToastSuccess).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('Hủy yêu cầu')).toBeNull();
});
