import { render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { configureStore } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { GmailStyleSwipeableRow } from './GmailStyleSwipeableRow';

test('a closed row hides the colour of its action, but screen readers still find it', async () => {
  await render(
    <Provider store={configureStore()}>
      <GmailStyleSwipeableRow deleteItem={() => undefined}>
        <AppText>Hình 1</AppText>
      </GmailStyleSwipeableRow>
    </Provider>,
  );
  const action = screen.getByRole('button', { name: 'Xóa' });
  expect(action).toBeVisible();
  expect(action.parent).toHaveStyle({ opacity: 0.02 });
});
