import { editions } from './editions';

const load = (env: Record<string, string>) => {
  const before = { ...process.env };
  Object.assign(process.env, env);
  let loaded!: typeof import('./index');
  jest.isolateModules(() => {
    loaded = require('./index');
  });
  process.env = before;
  return loaded;
};

test('every edition has a code of its own and readable titles on its colour', () => {
  const all = Object.values(editions);
  expect(new Set(all.map((e) => e.code)).size).toBe(all.length);
  for (const e of all) expect([e.code, contrastWithWhite(e.color) >= 4.5]).toEqual([e.code, true]);
});

test('the build setting chooses the edition, its brand and its addresses', () => {
  const config = load({ EXPO_PUBLIC_EDITION: 'zeph', EXPO_PUBLIC_SERVER: '' });
  expect(config.AppNameBuild).toBe(config.zephApp);
  expect([config._competitorId, config._competitorName]).toEqual([5, 'Zeph']);
  expect(config.URLLogin).toBe('https://zeph.field.quellora.example/users/login');
});

test('without settings, the build is the demonstration, whose brand has another name; the server can be set', () => {
  const config = load({ EXPO_PUBLIC_EDITION: '', EXPO_PUBLIC_SERVER: 'http://localhost:9/' });
  expect(config.AppNameBuild).toBe(config.demoApp);
  expect([config.APPNAME, config._competitorName]).toEqual(['Quellora', 'Tovrin']);
  expect(config.URL_UPLOAD_PHOTOS).toBe('http://localhost:9/upload/photos');
});

test('the office edition has no brand of its own', () => {
  expect(load({ EXPO_PUBLIC_EDITION: 'office' })._competitorName).toBe('');
});

function contrastWithWhite(color: string) {
  const [r = 0, g = 0, b = 0] = [1, 3, 5].map((i) => {
    const c = Number.parseInt(color.slice(i, i + 2), 16) / 255;
    return c <= 0.03928 ? c / 12.92 : ((c + 0.055) / 1.055) ** 2.4;
  });
  return 1.05 / (0.2126 * r + 0.7152 * g + 0.0722 * b + 0.05);
}
