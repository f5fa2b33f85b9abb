import { getForegroundPermissionsAsync } from 'expo-location';
import { checkPermission } from './index.ts';

jest.mock('expo-media-library', () => ({}));
jest.mock('expo-notifications', () => ({}));
jest.mock('expo-location', () => ({ getForegroundPermissionsAsync: jest.fn() }));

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
