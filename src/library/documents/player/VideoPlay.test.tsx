import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { sendKeptLogs } from '@/core/messages/keptLogs';
import { MessageAction2 } from '@/core/overlay/dialogs';
import { configureStore } from '@/core/state/store';
import { hasUnsaved } from '@/core/view/unsaved';
import { fakeScreen } from '@/platform/orientation/index.fake';
import { eraseDatabases } from '@/platform/sqlite/index.fake';
import { fakeVideo } from '@/platform/video/index.fake';
import { UpGradeDB } from '@/storage/database';
import type { DocumentItem } from '@/storage/library/documents';
import { withViews } from '../videos/views';
import { VideoPlay } from './VideoPlay';

jest.mock('@/core/overlay/dialogs');
jest.mock('@react-navigation/native', () => ({ useIsFocused: () => true }));

let item: DocumentItem & { VideoId: number };
/** What the server was told: the event, and the record with it. */
let logs: [event: string, record: Record<string, unknown>][];
let isDown: boolean;

beforeEach(async () => {
  jest.clearAllMocks();
  jest.spyOn(console, 'log').mockReturnValue();
  eraseDatabases();
  await UpGradeDB();
  item = { VideoId: 7, DocumentName: 'Kệ tivi', FilePath: '[]', ConditionView: 80 };
  logs = [];
  isDown = false;
  globalThis.fetch = async (_, options) => {
    const { logMess, logValue } = JSON.parse(JSON.parse(String(options?.body)));
    if (isDown) throw new TypeError('offline');
    logs.push([logMess, JSON.parse(logValue)]);
    return new Response('{"statusId":200}');
  };
});

const goBack = jest.fn();

async function open(seconds = 100) {
  const params = { urlVideo: 'http://localhost/a.mp4', item, guid: 'g1' };
  const { unmount } = await render(
    <Provider store={configureStore()}>
      <VideoPlay navigation={{ goBack } as never} route={{ name: 'videoplay', params }} />
    </Provider>,
  );
  await act(async () => fakeVideo.load(seconds));
  return { unmount, close: () => fireEvent.press(screen.getByLabelText('Đóng')) };
}

/** Moves the video to a moment, and waits until the screen has read the position. */
const reach = (seconds: number) =>
  act(async () => {
    fakeVideo.reach(seconds);
    await new Promise((later) => setTimeout(later, 550));
  });
const events = () => logs.map(([event]) => event);

test('a video counts as viewed once 80 % have been played, and is then marked in the library', async () => {
  const { unmount, close } = await open();
  await reach(79.9);
  expect([screen.queryByRole('slider'), item.IsViewVideo]).toEqual([null, undefined]);
  await close();
  expect([goBack, MessageAction2].map((call) => jest.mocked(call).mock.calls.length)).toEqual([0, 1]);

  await reach(80.7);
  await reach(90);
  expect([!!screen.queryByRole('slider'), item.IsViewVideo]).toEqual([true, 1]);
  await close();
  expect(goBack).toHaveBeenCalled();
  expect([fakeScreen.orientation, hasUnsaved()]).toEqual(['landscape', true]);
  await unmount();
  expect([fakeScreen.orientation, hasUnsaved()]).toEqual(['portrait', false]);
  const opening = { VideoId: 7, guid: 'g1', totalDuration: '100.0' };
  expect(logs).toMatchObject([
    ['VIDEO-START', opening],
    ['LOG_VIEW', { VideoId: 7, IsViewVideo: 1 }],
    ['VIDEO-STOP', { ...opening, IsViewVideo: 1 }],
  ]);
});

test('a view is kept until the server has its log', async () => {
  const { unmount } = await open();
  isDown = true;
  await reach(85);
  await unmount();
  expect(events()).toEqual(['VIDEO-START']);
  const anew = await withViews(async () => [{ ...item, IsViewVideo: 0 }]);
  expect(anew[0]?.IsViewVideo).toBe(1);
  isDown = false;
  await sendKeptLogs();
  await sendKeptLogs();
  expect(events()).toEqual(['VIDEO-START', 'LOG_VIEW']);
});

test('progress and the end of a video that are reported at the same time count as one view', async () => {
  await open();
  await act(async () => {
    fakeVideo.reach(99);
    fakeVideo.end();
  });
  expect(events()).toEqual(['VIDEO-START', 'LOG_VIEW']);
});

test('a video without a condition never counts as viewed', async () => {
  item.ConditionView = 0;
  await open();
  await reach(99);
  await act(async () => fakeVideo.end());
  expect([item.IsViewVideo, events()]).toEqual([undefined, ['VIDEO-START']]);
});

test('a video that could not be loaded closes without a question, even if an iPhone reports it as loaded', async () => {
  const { close } = await open(Number.NaN);
  await act(async () => fakeVideo.fail());
  await act(async () => fakeVideo.load(Number.NaN));
  await close();
  expect([goBack, MessageAction2].map((call) => jest.mocked(call).mock.calls.length)).toEqual([1, 0]);
  expect(events()).toEqual([]);
});
