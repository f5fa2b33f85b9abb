import { fireEvent, render, screen } from '@testing-library/react-native';
import { Dimensions, ScrollView } from 'react-native';
import { Carousel } from './Carousel';

const { width } = Dimensions.get('window');
const scrollTo = jest.spyOn(ScrollView.prototype as { scrollTo: (to: object) => void }, 'scrollTo');

test('after a swipe, the pages are left where they are, because the user may be swiping on', async () => {
  const turned = jest.fn();
  await render(<Carousel count={3} onIndex={turned} renderPage={() => null} />);
  scrollTo.mockClear();
  const contentOffset = { x: width, y: 0 };
  await fireEvent.scroll(screen.root as NonNullable<typeof screen.root>, {
    nativeEvent: { contentOffset, layoutMeasurement: { width } },
  });
  expect(turned).toHaveBeenCalledWith(1);
  expect(scrollTo).not.toHaveBeenCalled();
});
