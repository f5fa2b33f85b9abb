import { shownAddress } from './shownAddress';

const identity = Buffer.from(JSON.stringify({ employeeId: 7, token: 'secret' })).toString('base64');

test.each([
  `https://a.example/form?id=1&appShare=${identity}`,
  `https://a.example/form${identity}`,
  `https://a.example/form#${identity}`,
  'https://a.example/form',
])('the identity in %s stays hidden', (address) => expect(shownAddress(address)).toBe('https://a.example/form'));
