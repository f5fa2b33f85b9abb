import { act, render, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { Provider } from 'react-redux';
import { OverlayHost } from '@/core/overlay/overlay';
import { configureStore } from '@/core/state/store';
import type { MenuItem } from '@/core/state/types';
import { editions } from '@/editions/config/editions';
import { homeOf } from './homes';
import type { HomeState } from './parts/home';

const mockMenus = [
  { id: 1, menuNameVN: 'Bán hàng', iconName: 'constructor', iconType: 'toString' },
  { id: null, menuNameVN: 5, menuName: {}, pageName: 7, iconName: 9, iconType: [] },
] as unknown as MenuItem[];

jest.mock('react-native-webview', () => ({ WebView: () => null }));
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
}));
jest.mock('@/storage/menus/menus', () => ({ GetMenu: async () => mockMenus }));
jest.mock('./parts/useHomeSync', () => ({
  useHomeSync: () => ({ menus: mockMenus, isSyncing: false, sync: () => undefined }),
}));
jest.mock('./parts/HomeLife', () => ({
  HomeLife: ({ Page, ...home }: { Page: ComponentType<HomeState>; navigation: HomeState['navigation'] }) => (
    <Page {...home} menus={mockMenus} isSyncing={false} sync={() => undefined} />
  ),
}));

const fields = ['employeeCode', 'employeeName', 'fisrtName', 'groupType', 'photo', 'dropCategory', 'expriedDate'];
const employees = [5, {}, null].map((value) => [
  JSON.stringify(value),
  { ...Object.fromEntries(fields.map((field) => [field, value])), employeeId: 7 },
]);

describe.each(Object.values(editions).map(({ code }) => code))('%s', (edition) => {
  test.each(employees)('the functions are shown even if all that is known of the user is %s', async (_, userinfo) => {
    for (const method of ['log', 'warn', 'error'] as const) jest.spyOn(console, method).mockReturnValue();
    globalThis.fetch = async () => Response.json({ statusId: 200, data: [{ v1: {}, cname: [], menuList: 5 }, 'text'] });
    const store = configureStore();
    store.dispatch({ type: 'SET_USERINFO', userinfo });
    const Home = homeOf(edition);
    await render(
      <Provider store={store}>
        <OverlayHost>
          <Home navigation={{ isFocused: () => true } as never} route={{} as never} />
        </OverlayHost>
      </Provider>,
    );
    await act(() => new Promise((later) => setTimeout(later, 20)));
    // In one home, a user without a group finds the functions behind a tab.
    screen.getAllByText(/^(Bán hàng|Chức năng)$/);
  });
});
