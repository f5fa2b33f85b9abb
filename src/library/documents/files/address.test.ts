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
