import { secrets } from './index.ts';

interface Item {
  value: string;
  opens: string;
}

/** As an iPhone keeps them: an item that is written once more opens when it always did. */
const mockItems = new Map<string, Item>();

jest.mock('expo-secure-store', () => ({
  AFTER_FIRST_UNLOCK: 'while locked',
  deleteItemAsync: async (name: string) => void mockItems.delete(name),
  setItemAsync: async (name: string, value: string, options?: { keychainAccessible?: string }) => {
    const opens = mockItems.get(name)?.opens ?? options?.keychainAccessible ?? 'unlocked';
    mockItems.set(name, { value, opens });
  },
}));

test('a locked iPhone reads what it needs then, also where an earlier build has kept it closed', async () => {
  await secrets.set('session', 'old');
  await secrets.set('session', 'new', { whileLocked: true });
  await secrets.set('password', 'x');
  expect(Object.fromEntries(mockItems)).toEqual({
    session: { value: 'new', opens: 'while locked' },
    password: { value: 'x', opens: 'unlocked' },
  });
});
