import { secrets } from './index.ts';

interface Options {
  keychainAccessible?: string;
  keychainService?: string;
}

/** Items as an iPhone keeps them: writing an item again does not change when it can be read. */
const mockItems = new Map<string, { value: string; opens: string }>();
const mockPhone = { isFull: false, isLocked: false };
const mockPlace = (name: string, { keychainService = 'app' }: Options = {}) => `${keychainService} ${name}`;

jest.mock('expo-secure-store', () => ({
  AFTER_FIRST_UNLOCK: 'while locked',
  deleteItemAsync: async (name: string, options?: Options) => void mockItems.delete(mockPlace(name, options)),
  getItemAsync: async (name: string, options?: Options) => {
    const item = mockItems.get(mockPlace(name, options));
    if (item && mockPhone.isLocked && item.opens !== 'while locked') throw new Error('locked');
    return item?.value ?? null;
  },
  setItemAsync: async (name: string, value: string, options?: Options) => {
    if (mockPhone.isFull) throw new Error('full');
    const place = mockPlace(name, options);
    mockItems.set(place, { value, opens: mockItems.get(place)?.opens ?? options?.keychainAccessible ?? 'unlocked' });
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
  expect([...mockItems.keys()]).toEqual(['app password']);
});
