/*
 * Renders the photo groups against one store, a fake SQLite database and a stubbed `fetch`, and
 * counts the camera buttons to tell whether photos can still be taken. The store is filled once on
 * loading and shared by the tests, while the database is built anew before each. The first test
 * takes one report through refusal, acceptance and a new request; the table then opens the same
 * component with different parameters.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { today } from '@/core/format/dates';
import type { Navigation } from '@/core/navigation/navigation';
import { OverlayHost } from '@/core/overlay/overlay';
import { configureStore } from '@/core/state/store';
import { eraseDatabases } from '@/platform/sqlite/index.fake';
import { Insert, query, UpGradeDB } from '@/storage/database';
import { InsertPhotosItem } from '@/storage/photos/photoWrites';
import { taskList } from '@/storage/tables';
import { noteRequest } from '@/storage/visits/reportState';
import { PhotoItems } from './PhotoItems';

// No navigation container surrounds the component here, so `useIsFocused` is replaced; the rest of
// the module stays real.
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
}));

const ImageByList = [
  { code: 'TV', nameVN: 'Khu tivi', numberIMG: 1 },
  { code: 'PC', nameVN: 'Khu máy tính' },
];
const store = configureStore();
const shop = { shopId: 5, shopCode: 'S5' };
store.dispatch({ type: 'SELECT_SHOP', shopinfo: shop });
store.dispatch({ type: 'SET_WORKINFO', workinfo: { ...shop, workId: 1, workDate: today() } });
/**
 * The groups travel as JSON text inside `reportItem`, where `useGroups` finds them when
 * `dataImageList` is not given.
 */
const kpiinfo = { id: 12, menuNameVN: 'Trưng bày', reportItem: JSON.stringify({ ImageByList }) };
store.dispatch({ type: 'SET_KPIINFO', kpiinfo });

beforeEach(async () => {
  eraseDatabases();
  await UpGradeDB();
});

const open = (params: object = {}, usedHeader?: boolean) =>
  render(
    <Provider store={store}>
      <PhotoItems navigation={{} as Navigation} route={{ name: 'photogroup', params }} usedHeader={usedHeader} />
      <OverlayHost />
    </Provider>,
  );
/**
 * Real time has to pass inside `act`, so that pending database and network work can finish and its
 * state updates are rendered.
 */
const settled = () => act(() => new Promise((later) => setTimeout(later, 50)));
const cameras = () => screen.queryAllByRole('button', { name: 'Chụp hình' }).length;
const send = () => fireEvent.press(screen.getByRole('button', { name: 'Gửi' }));

test('a refused report stays open with its photos; an accepted one closes until it is wanted again', async () => {
  await Insert(taskList, [{ shopId: 5, reportId: 12, taskDone: 0, taskAlter: 'Chưa hoàn thành' }]);
  // Only the first send is refused: `shift` empties the list, and later requests fall through to
  // status 200.
  const answers = [{ statusId: 400, messager: 'Cửa hàng đã khoá' }];
  globalThis.fetch = async () =>
    new Response(JSON.stringify(answers.shift() ?? { statusId: 200, messager: 'Đã nhận' }));
  const kept = () => query('SELECT photoType, photoDesc, dataUpload FROM photos');
  const photo = { photoType: 'TV', photoDesc: 'Khu tivi' };

  await open();
  await settled();
  await fireEvent.press(screen.getAllByRole('button', { name: 'Chụp hình' })[0] as never);
  await settled();
  await send();
  await settled();
  expect([await screen.findByText('Lỗi'), screen.getByText('Cửa hàng đã khoá')]).toHaveLength(2);
  // After the refusal both groups keep their camera and the photo still waits with `dataUpload` 0,
  // so the same photo can be sent again.
  expect([cameras(), await kept()]).toEqual([2, [{ ...photo, dataUpload: 0 }]]);

  await send();
  await settled();
  expect([await screen.findByText('Thành công'), screen.getByText('Đã nhận')]).toHaveLength(2);
  expect([cameras(), await kept()]).toEqual([0, [{ ...photo, dataUpload: 1 }]]);
  expect(await query('SELECT taskDone, taskAlter FROM taskList')).toEqual([
    { taskDone: 1, taskAlter: 'Đã hoàn thành' },
  ]);

  // The sent photo remains in the database, yet a new request brings both cameras back.
  await act(() => noteRequest({ shopId: 5, reportId: 12, workDate: today() }));
  await settled();
  expect(cameras()).toBe(2);
});

test.each<[string, object, boolean | undefined, header: boolean, send: boolean, cameras: number]>([
  ['from the menu', {}, undefined, true, true, 2],
  ['from another report', { hideIcon: true, Status: 0 }, undefined, true, false, 2],
  ['from a sent report', { hideIcon: true, Status: 1 }, undefined, true, false, 0],
  ['inside another report', { Status: 0 }, false, false, false, 2],
  ['for a category', { keyPhoto: 'A', dataImageList: { A: ImageByList.slice(1) } }, undefined, true, true, 1],
])('photo groups with sent photos, opened %s', async (_, params, usedHeader, header, sends, count) => {
  // The only stored photo is already sent, so a count of 2 shows that sent photos alone close
  // nothing. `Status: 1` gives 0, and the category's own list, cut to its second group, gives 1.
  await InsertPhotosItem({ shopId: 5, photoDate: today(), reportId: 12, photoType: 'TV', dataUpload: 1 });
  await open(params, usedHeader);
  await settled();
  expect(screen.queryAllByRole('heading', { name: 'Trưng bày' })).toHaveLength(header ? 1 : 0);
  expect(screen.queryAllByRole('button', { name: 'Gửi' })).toHaveLength(sends ? 1 : 0);
  expect(cameras()).toBe(count);
});
