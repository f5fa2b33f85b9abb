import { act, render } from '@testing-library/react-native';
import { Children, Component, type ReactNode } from 'react';
import { Pages } from './Pages.tsx';

/** The page that the native pager shows. */
let shown = 0;

/** Like Android's pager, it carries out the commands of a render before it adds the pages of that render. */
class mockPager extends Component<{ children: ReactNode }> {
  pages = Children.count(this.props.children);
  setPageWithoutAnimation = (page: number) => {
    if (page < this.pages) shown = page;
  };
  override componentDidUpdate() {
    setTimeout(() => {
      this.pages = Children.count(this.props.children);
    });
  }
  override render = () => this.props.children;
}
jest.mock('react-native-pager-view', () => ({
  __esModule: true,
  get default() {
    return mockPager;
  },
}));

beforeEach(() => jest.useFakeTimers({ doNotFake: ['queueMicrotask'] }));
afterEach(() => jest.useRealTimers());

test.each([1, 3])('the pager shows page %i if that page is new', async (index) => {
  shown = 0;
  const pages = (count: number, at: number) => (
    <Pages count={count} index={at} onIndex={() => {}} renderPage={() => null} />
  );
  const { rerender } = await render(pages(1, 0));
  await rerender(pages(4, index));
  await act(async () => jest.runAllTimers());
  expect(shown).toBe(index);
});
