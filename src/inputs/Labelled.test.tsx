import { render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { FaultPlace } from '@/components/form/fault';
import { configureStore } from '@/core/state/store';
import { Labelled } from './Labelled';

test('the mark of a refused question stays until the answer changes, also if its page opens only then', async () => {
  const end = jest.fn();
  const store = configureStore();
  const fault = { at: { field: 'reason' }, isNew: { current: true }, end };
  const page = (answer: string | null) => (
    <Provider store={store}>
      <FaultPlace value={fault}>
        <Labelled name="reason" answer={answer}>
          {null}
        </Labelled>
      </FaultPlace>
    </Provider>
  );
  await render(page(null));
  expect(end).not.toHaveBeenCalled();
  await screen.rerender(page('Hết hàng'));
  expect(end).toHaveBeenCalledTimes(1);
});
