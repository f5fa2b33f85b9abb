import { darkMode, lightMode } from '@/Themes/palettes';
import { AppCreateAction, bindController } from './actions';
import { reducer } from './reducer';
import { configureStore } from './store';

const start = () => {
  const store = configureStore();
  return { actions: bindController(store.dispatch), state: () => store.getState().GAppState, store };
};

test('only the boolean true chooses the dark palette', async () => {
  const { actions, state } = start();
  const chosen = [];
  for (const mode of [true, 'true', 1, undefined]) {
    await actions.SetTheme(mode);
    chosen.push(state().appcolor);
  }
  expect(chosen).toEqual([darkMode, lightMode, lightMode, lightMode]);
});

test('a survey opens with its data and closing keeps the data', async () => {
  const { actions, state, store } = start();
  store.dispatch({ type: 'FORMNOW', data: { id: 7 } });
  expect(state()).toMatchObject({ formstatus: true, formdata: { id: 7 } });
  await actions.SetFormStatus(false);
  expect(state()).toMatchObject({ formstatus: false, formdata: { id: 7 } });
});

test('the next employee does not get the store filter; the rest of the state stays', async () => {
  const { actions, state } = start();
  await actions.SET_SearchData({ areaName: 'Miền Nam' });
  await actions.SetNotify(3);
  await actions.SetUserInfo({ employeeId: 8 });
  expect(state()).toMatchObject({ userinfo: { employeeId: 8 }, countNotify: 3 });
  expect(state().searchData).toEqual({});
});

test('unknown actions change nothing', () => {
  const before = reducer(undefined, { type: 'start' });
  expect(reducer(before, { type: 'other', shopinfo: 1 })).toBe(before);
});

test('a creator hands its own step to the store', async () => {
  const { store, state } = start();
  await store.dispatch(AppCreateAction.SetShopInfo({ shopId: 5 }));
  expect(state().shopinfo).toEqual({ shopId: 5 });
});
