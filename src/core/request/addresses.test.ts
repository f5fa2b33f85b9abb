import { cleanURL, GetUrl } from './addresses';

test.each([
  ['/uploaded/20240102/a.jpg', 'http://localhost:4600/uploaded/20240102/a.jpg'],
  ['store/a.jpg', 'http://localhost:4600/store/a.jpg'],
  ['https://cdn.example/a.jpg', 'https://cdn.example/a.jpg'],
  ['file:///photo/a.jpg', 'file:///photo/a.jpg'],
  ['', undefined],
  [null, undefined],
])('the picture %s lies at %s', (path, address) => {
  expect(GetUrl(path)).toBe(address);
});

test.each([
  ['https://a.example//doc\\Hướng dẫn.pdf ', 'https://a.example/doc/H%C6%B0%E1%BB%9Bng%20d%E1%BA%ABn.pdf'],
  [
    'https://v.example/?embedded=true&url=https://a.example//b%20c',
    'https://v.example/?embedded=true&url=https://a.example/b%20c',
  ],
])('a web view loads %s', (address, clean) => {
  expect(cleanURL(address)).toBe(clean);
});
