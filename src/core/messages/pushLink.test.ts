import { decodeBase64 } from '@/platform/base64';
import { navigationRef } from '../navigation/navigation';
import { openPushLink } from './pushLink';

const navigate = jest.fn();
beforeEach(() => {
  navigationRef.navigate = navigate.mockClear();
});

const own = 'https://www.quellora.example/';
const second = 'https://www.fieldservice.example/trainee';

test.each([
  ['', undefined, 'ManageNotify'],
  ['null', undefined, 'ManageNotify'],
  ['', { withoutLink: 'nothing' as const }, undefined],
  ['ShopList', undefined, 'ShopList'],
])('the link "%s" with %p opens %s', async (hyperLinks, options, route) => {
  await openPushLink({ hyperLinks }, options);
  expect(navigate.mock.lastCall?.[0]).toBe(route);
});

test.each([
  ['a page of ours learns who the user is', own, {}, 'deviceId,AppId,token'],
  ['a training page gets its own record', `${own}trainee/`, {}, 'LoginID,DeviceID'],
  ['training pages lie on the main domain only', second, {}, 'deviceId,AppId,token'],
  ['another page opens as it is', 'https://a.example/?from=quellora.example', {}, ''],
  ['some homes tell nothing', own, { anonymous: true as const }, ''],
])('%s', async (_, hyperLinks, options, members) => {
  await openPushLink({ hyperLinks }, options);
  const [, { link }] = navigate.mock.lastCall;
  expect(link.startsWith(hyperLinks)).toBe(true);
  const record = link.slice(hyperLinks.length);
  expect(record && Object.keys(JSON.parse(decodeBase64(record))).join()).toBe(members);
});
