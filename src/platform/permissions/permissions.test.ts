import { getForegroundPermissionsAsync, requestForegroundPermissionsAsync } from 'expo-location';
import { fakeApp } from '../appState/index.fake';
import { checkPermission, requestPermission } from './index.ts';

jest.mock('expo-media-library', () => ({}));
jest.mock('expo-notifications', () => ({}));
jest.mock('expo-location', () => ({
  getForegroundPermissionsAsync: jest.fn(),
  requestForegroundPermissionsAsync: jest.fn(),
}));

test.each([
  ['granted', { granted: true, canAskAgain: true, android: { accuracy: 'fine' } }],
  ['blocked', { granted: true, canAskAgain: true, android: { accuracy: 'coarse' } }],
  ['granted', { granted: true, canAskAgain: true, ios: { accuracy: 'full' } }],
  ['blocked', { granted: true, canAskAgain: true, ios: { accuracy: 'reduced' } }],
  ['denied', { granted: false, canAskAgain: true, android: { accuracy: 'none' } }],
])('the location permission is %s when the phone reports %j', async (state, answer) => {
  jest.mocked(getForegroundPermissionsAsync).mockResolvedValue(answer as never);
  expect(await checkPermission('location')).toBe(state);
});

test('all who ask for the location get the answer, though an iPhone gives it only to the last one', async () => {
  const never = new Promise<never>(() => undefined);
  const granted = { granted: true, canAskAgain: true, ios: { accuracy: 'full' } } as never;
  jest
    .mocked(requestForegroundPermissionsAsync)
    .mockReturnValueOnce(never)
    .mockReturnValueOnce(never)
    .mockResolvedValue(granted);
  const answers = [1, 2, 3].map(() => requestPermission('location'));
  expect(await Promise.all(answers)).toEqual(['granted', 'granted', 'granted']);
});

test('a question that an iPhone closes when the user leaves the application counts as refused', async () => {
  jest.mocked(requestForegroundPermissionsAsync).mockReturnValue(new Promise(() => undefined));
  jest.mocked(getForegroundPermissionsAsync).mockResolvedValue({ granted: false, canAskAgain: true } as never);
  const answers = [1, 2].map(() => requestPermission('location'));
  fakeApp.go('background');
  expect(await Promise.all(answers)).toEqual(['denied', 'denied']);
});
