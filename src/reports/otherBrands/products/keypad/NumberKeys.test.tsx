import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { OverlayHost } from '@/core/overlay/overlay';
import { configureStore } from '@/core/state/store';
import { allInputs } from '../inputs';
import type { Model } from '../useModels';
import { enterNumbers } from './InputItemProduct';

test('each key counts, also if a busy phone delivers several presses together', async () => {
  await render(
    <Provider store={configureStore()}>
      <OverlayHost />
    </Provider>,
  );
  const onChange = jest.fn();
  const row = { quantity: null, netValue: null, priceValue: null, fsmValue: null } as Model;
  await act(async () => void enterNumbers({ row, inputs: allInputs, chosen: { current: allInputs[0] }, onChange }));
  const press = (name: string) => screen.getByLabelText(name).props.onClick({});
  await act(async () => ['thực bán Giá', '1', '5', '0', '0'].forEach(press));
  expect(onChange.mock.lastCall).toEqual([row, { netValue: 1500 }]);
  expect(screen.getByLabelText('thực bán 1,500')).toBeTruthy();
});
