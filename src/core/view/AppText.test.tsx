import { render, screen } from '@testing-library/react-native';
import { Fragment, type ReactNode } from 'react';
import { Provider } from 'react-redux';
import { configureStore } from '../state/store';
import { AppText } from './AppText';

const record = { name: 'Minh Anh' } as unknown as ReactNode;

test.each<[string, ReactNode, string]>([
  ['a number', 0, '0'],
  ['a record', record, ''],
  ['a list of records', [record, record], ''],
  ['a text beside a record', ['Cửa hàng', record], 'Cửa hàng'],
  ['texts in texts', [<Fragment key="a">{'Cửa '}</Fragment>, <AppText key="b">hàng</AppText>], 'Cửa hàng'],
])('%s', async (_, children, drawn) => {
  await render(
    <Provider store={configureStore()}>
      <AppText testID="text">{children}</AppText>
    </Provider>,
  );
  expect(screen.getByTestId('text')).toHaveTextContent(drawn);
});
