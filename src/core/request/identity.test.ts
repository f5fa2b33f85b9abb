import { decodeBase64 } from '@/platform/base64';
import { keyValue } from '@/platform/keyValue';
import { secrets } from '@/platform/secrets';
import { TOKEN_KEY } from '../session/record';
import { addressWithIdentity, menuPage, messagePage, type Payload, personOf, shortTrainingPage } from './identity';

beforeEach(async () => {
  await keyValue.set('Employee', '{"employeeId":7,"employeeName":"Hòa","accountId":1,"loginName":"hoa","mobile":null}');
  await secrets.set(TOKEN_KEY, 'secret');
});

const person = '"employeeId":7,"employeeName":"Hòa","accountId":1,"loginName":"hoa","mobile":null';
const phone = '"deviceId":"test-phone","AppId":"demo"';
const asParameter: Payload = { joiner: '?appShare=', record: personOf };

test.each<[string, string, Payload, string, string]>([
  [
    'a menu page',
    'https://a.quellora.example/x?data=',
    menuPage(5),
    '',
    `{${person},"menuId":5,${phone},"token":"secret"}`,
  ],
  [
    'a store page',
    'https://quellora.example/x?d=',
    menuPage(5, 0),
    '',
    `{${person},"menuId":5,${phone},"shopId":0,"token":"secret"}`,
  ],
  [
    'a link in a message',
    'https://quellora.example/x',
    messagePage('&appshare='),
    '&appshare=',
    `{${person},${phone},"token":"Bearer secret"}`,
  ],
  [
    'a training page',
    'https://quellora.example/t/',
    shortTrainingPage,
    '',
    '{"LoginID":"","AccountId":1,"EmployeeId":7,"DeviceID":"test-phone"}',
  ],
  ['a first parameter', 'https://quellora.example/x', asParameter, '?appShare=', `{${person}}`],
  ['a further parameter', 'https://quellora.example/x?a=1', asParameter, '&appShare=', `{${person}}`],
])('%s gets its members in order', async (_, address, payload, joiner, record) => {
  const full = await addressWithIdentity(address, payload);
  expect(full.slice(0, address.length + joiner.length)).toBe(address + joiner);
  expect(decodeBase64(full.slice(address.length + joiner.length))).toBe(record);
});

test.each([
  'https://evil.example/?to=quellora.example',
  'https://quellora.example.evil.example/',
  'http://quellora.example/x',
])('%s gets no identity', async (address) => expect(await addressWithIdentity(address, menuPage(1))).toBe(address));

test.each(['https://quellora.example', 'https://quellora.example\\@evil.example/'])(
  'the identity for %s reaches only the host that was checked',
  async (address) => {
    expect(await addressWithIdentity(address, menuPage(1))).toMatch(/^https:\/\/quellora\.example\/.*eyJ/);
  },
);
