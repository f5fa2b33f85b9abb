import { fakeOutside } from '@/platform/outside/index.fake';
import { dial } from './contact';

test.each([
  [912345678, '0912345678'],
  ['0912 345 678', '0912 345 678'],
  [19001234, '19001234'],
])('%s is called as %s', async (phone, called) => {
  await dial(phone);
  expect(fakeOutside.done.at(-1)).toEqual(['call', called]);
});
