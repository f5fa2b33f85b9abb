import { act, renderHook, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { today } from '@/core/format/dates';
import { bindController } from '@/core/state/actions';
import { configureStore } from '@/core/state/store';
import { uploadAttendant } from '@/photos/attendance';
import { files } from '@/platform/files';
import { eraseDatabases } from '@/platform/sqlite/index.fake';
import { Insert, query, UpGradeDB } from '@/storage/database';
import { photos } from '@/storage/tables';
import { useMarks } from './useMarks';

beforeEach(async () => {
  eraseDatabases();
  await UpGradeDB();
});

async function open(numberAtt: number, places: string[]) {
  const mark = { reportId: 1, shopId: 5, photoDate: today(), photoPath: 'file://Camera/a.jpg', dataUpload: 0 };
  await Insert(
    photos,
    places.map((photoType) => ({ ...mark, photoType })),
  );
  const store = configureStore();
  const controller = bindController(store.dispatch);
  await controller.SetShopInfo({ shopId: 5, config: JSON.stringify({ numberAtt }) });
  await controller.SetReport({ shopId: 5, workDate: today() });
  const { result } = await renderHook(useMarks, {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  await waitFor(() => expect(result.current.marks).toBeDefined());
  return () => result.current;
}

test.each([
  [2, [], 0],
  [2, ['0'], 1],
  [2, ['1'], 0],
  [4, ['0', '2'], 1],
  [4, ['0', '1', '2', '3'], undefined],
  [2, ['0', '1', '2', '3'], undefined],
])('of %d marks with %j taken, %s is next', async (most, places, next) => {
  expect((await open(most, places))().next).toBe(next);
});

test('a card shows at once that its mark was sent in the background', async () => {
  await files.write('Camera/a.jpg', 'AAAA');
  globalThis.fetch = async () => new Response('{"status":100}');
  const shown = await open(2, ['0']);
  expect(shown().marks).toMatchObject([{ dataUpload: 0 }]);
  for (const mark of await query('SELECT * FROM photos')) await act(() => uploadAttendant(mark, 'UPLOAD'));
  await waitFor(() => expect(shown().marks).toMatchObject([{ dataUpload: 1 }]));
});
