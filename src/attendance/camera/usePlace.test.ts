import { act, renderHook } from '@testing-library/react-native';
import { fakeApp } from '@/platform/appState/index.fake';
import { currentPosition } from '@/platform/location';
import { checkPermission, requestPermission } from '@/platform/permissions';
import { usePlace } from './usePlace';

jest.mock('@/core/overlay/toasts');
jest.mock('@/platform/location', () => ({ currentPosition: jest.fn(), locationEnabled: async () => true }));
jest.mock('@/platform/permissions', () => ({ checkPermission: jest.fn(), requestPermission: jest.fn() }));

/** A question of Android covers the application, so its end counts as a return. The user refuses it, at most 3 times. */
const question = jest.fn(() => {
  if (question.mock.calls.length > 3) return;
  fakeApp.go('background');
  fakeApp.go('active');
});

beforeEach(() => {
  question.mockClear();
  jest.mocked(requestPermission).mockImplementation(async () => {
    question();
    return 'denied';
  });
  jest.mocked(currentPosition).mockImplementation(async (options) => {
    if (!options?.isQuiet) question();
    throw new Error('location is off');
  });
});

test.each(['denied', 'granted'] as const)(
  'with the permission %s, a refused question is not repeated',
  async (state) => {
    jest.mocked(checkPermission).mockResolvedValue(state);
    const { unmount } = await renderHook(() => usePlace({}, () => undefined));
    await act(() => new Promise((done) => setTimeout(done, 50)));
    expect(question).toHaveBeenCalledTimes(1);
    await unmount();
  },
);
