import { render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { configureStore } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { GmailStyleSwipeableRow } from './GmailStyleSwipeableRow';

test('a closed row hides the colour of its action, which would show behind round corners', async () => {
  await render(
    <Provider store={configureStore()}>
      <GmailStyleSwipeableRow deleteItem={() => undefined}>
        <AppText>Hình 1</AppText>
      </GmailStyleSwipeableRow>
    </Provider>,
  );
  expect(screen.getByLabelText('Xóa')).not.toBeVisible();
  expect(screen.getByText('Hình 1')).toBeVisible();
});
