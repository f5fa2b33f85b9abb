import { cleanURL, GetUrl } from './addresses';

test.each([
  ['/uploaded/20240102/a.jpg', 'http://localhost:4600/uploaded/20240102/a.jpg'],
  ['store/a.jpg', 'http://localhost:4600/store/a.jpg'],
  ['https://cdn.example/a.jpg', 'https://cdn.example/a.jpg'],
  ['file:///photo/a.jpg', 'file:///photo/a.jpg'],
  ['', undefined],
  [null, undefined],
])('the address of the picture %s is %s', (path, address) => {
  expect(GetUrl(path)).toBe(address);
});

test.each([
  ['https://quellora.example\\@evil.example/', 'https://quellora.example/@evil.example/'],
  [
    ' https://a.example/Hướng dẫn.pdf?x=%20eyJ+/==',
    'https://a.example/H%C6%B0%E1%BB%9Bng%20d%E1%BA%ABn.pdf?x=%20eyJ+/==',
  ],
  ['https://a.example', 'https://a.example/'],
  ['itms-services://?url=https://a.example', undefined],
  ['ManageNotify', undefined],
])('%s is opened as %s', (address, clean) => {
  expect(cleanURL(address)).toBe(clean);
});

test('a release asks for http addresses over https, because phones load nothing else', () => {
  process.env.EXPO_PUBLIC_SERVER = 'https://field.example/';
  jest.isolateModules(() => {
    const release = require('./addresses');
    expect(release.GetUrl('http://a.example/a.jpg')).toBe('https://a.example/a.jpg');
    expect(release.cleanURL('http://a.example/x?y=http://b.example')).toBe('https://a.example/x?y=http://b.example');
    // Otherwise a training page that a message names with http would get the record of other pages, with the token.
    expect(require('./hosts').isMainAddress('http://quellora.example/trainee/')).toBe(true);
  });
});
