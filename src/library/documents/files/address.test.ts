import { device } from '@/platform/device';
import { addressOf } from './address';

const server = 'http://localhost:4600/';
const viewer = 'https://docs.google.com/gview?embedded=true&url=';

test.each([
  ['a/b.pdf', '.pdf', `${viewer}${server}a/b.pdf`],
  ['a/b.xlsx', '.xlsx', `${viewer}${server}a/b.xlsx`],
  ['a/b.mp4', '.mp4', `${server}a/b.mp4`],
  ['https://a.example/b.zip', '.zip', 'https://a.example/b.zip'],
  ['a/b', '', `${viewer}${server}a/b`],
  ['a/b.PDF', '.PDF', undefined],
  ['a/b.zip', '.zip', undefined],
  [null, '.pdf', undefined],
])('%s of the type "%s" is shown at %s', (Url, FileType, address) => {
  expect(addressOf({ Url, FileType })).toBe(address);
});

test.each([
  ['android', `${viewer}https://a.example/b.PDF`],
  ['ios', 'https://a.example/b.PDF'],
] as const)('on %s a PDF of another server is shown at %s', (os, address) => {
  Object.assign(device, { os });
  expect(addressOf({ Url: 'https://a.example/b.PDF', FileType: '.pdf' })).toBe(address);
});
