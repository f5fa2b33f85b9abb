import { render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { configureStore } from '@/core/state/store';
import type { ResignRequest } from '@/storage/employee/Employee';
import { ConfirmsResigns } from './ConfirmsResigns';
import { useDecisions } from './useDecisions';

jest.mock('./useDecisions');

test('what is typed into the note of a request does not go on in the next one when the request leaves the list', async () => {
  const store = configureStore();
  const page = (...ids: number[]) => {
    const requests = ids.map((id) => ({ id, employeeName: `NV ${id}` }) as ResignRequest);
    jest.mocked(useDecisions).mockReturnValue({ requests } as ReturnType<typeof useDecisions>);
    return (
      <Provider store={store}>
        <ConfirmsResigns isShowHeader={false} />
      </Provider>
    );
  };
  await render(page(1, 2));
  const [field] = screen.getAllByPlaceholderText('Nhập ghi chú...');
  await screen.rerender(page(2));
  screen.getByText('Nhân viên : NV 2');
  expect(screen.getByPlaceholderText('Nhập ghi chú...')).not.toBe(field);
});
