// Tests the phone's variant with a stand-in for its native module, in which a later write may end first.
import { keyValue } from './index.ts';

jest.mock('expo-sqlite/kv-store', () => {
  const records = new Map<string, string>();
  const late = (value: string) => new Promise((resolve) => setTimeout(resolve, 20 / Number(value)));
  return {
    Storage: {
      getItem: async (key: string) => records.get(key) ?? null,
      setItem: (key: string, value: string) => late(value).then(() => records.set(key, value)),
    },
  };
});

test('the latest value of a record wins', async () => {
  await Promise.all(['1', '2', '3'].map((value) => keyValue.set('choice', value)));
  expect(await keyValue.get('choice')).toBe('3');
});
