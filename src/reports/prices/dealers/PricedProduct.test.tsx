import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { configureStore } from '@/core/state/store';
import { RowFormContext } from '../../kit/productForm/rowForm';
import { PricedProduct } from './PricedProduct';
import { sheetOf } from './sheet';

test.each([
  [0, null],
  [1, 0],
])('with isZero %d, a typed 0 becomes %p', async (isZero, entered) => {
  const sheet = sheetOf({
    dealerCode: 'D',
    dealerNameTitle: 'D',
    listCompetitor: JSON.stringify([{ CompetitorId: 1, ListProduct: '[{"ProductId":1,"ProductName":"Tivi"}]' }]),
    listInput: JSON.stringify([{ id: 1, name: 'Số mẫu', displayType: 'models', isZero }]),
  });
  const onChange = jest.fn();
  await render(
    <Provider store={configureStore()}>
      <RowFormContext value={{ onChange, onMark: () => {}, canEdit: () => true }}>
        {sheet.rows.map((row) => (
          <PricedProduct key={row.productId} row={row} index={0} sheet={sheet} />
        ))}
      </RowFormContext>
    </Provider>,
  );
  await fireEvent.changeText(screen.getByLabelText('Số mẫu Tivi'), '0');
  expect(onChange).toHaveBeenCalledWith(sheet.rows[0], { models: entered });
});
