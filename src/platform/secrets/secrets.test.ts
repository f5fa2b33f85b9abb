import { secrets } from './index.ts';

interface Options {
  keychainAccessible?: string;
}

/** Items as an iPhone keeps them: without an option, writing an item again does not change when it can be read. */
const mockItems = new Map<string, { value: string; opens: string }>();
const mockPhone = { isFull: false, isLocked: false };

jest.mock('expo-secure-store', () => ({
  AFTER_FIRST_UNLOCK: 'while locked',
  WHEN_UNLOCKED: 'unlocked',
  deleteItemAsync: async (name: string) => void mockItems.delete(name),
  getItemAsync: async (name: string) => {
    const item = mockItems.get(name);
    if (item && mockPhone.isLocked && item.opens !== 'while locked') throw new Error('locked');
    return item?.value ?? null;
  },
  setItemAsync: async (name: string, value: string, options?: Options) => {
    if (mockPhone.isFull) throw new Error('full');
    mockItems.set(name, { value, opens: options?.keychainAccessible ?? mockItems.get(name)?.opens ?? 'unlocked' });
  },
}));

test('a locked iPhone can read the session, even if an earlier build saved it only for the unlocked phone', async () => {
  await secrets.set('session', 'old');
  await secrets.set('password', 'x');
  mockPhone.isFull = true;
  await expect(secrets.set('session', 'new', { whileLocked: true })).rejects.toThrow('full');
  expect(await secrets.get('session')).toBe('old');
  mockPhone.isFull = false;
  await secrets.set('session', 'new', { whileLocked: true });
  mockPhone.isLocked = true;
  expect(await secrets.get('session')).toBe('new');
  await expect(secrets.get('password')).rejects.toThrow('locked');
  await secrets.remove('session');
  expect([...mockItems.keys()]).toEqual(['password']);
});
