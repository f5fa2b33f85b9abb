import { flow } from '../../e2e/flow.ts';
import { seedPhotos } from '../../e2e/photos.ts';
import { synced } from '../../e2e/visit.ts';
import type { Lab } from '../../src/core/shell/lab.web.ts';
import { compare } from '../compare.ts';

declare const lab: Lab;

const seed = { reportId: 12, count: 100, size: 300_000 };

export default [
  flow('photo files are uploaded', async ({ page, server, open }) => {
    await open();
    await page.getByPlaceholder('Tên đăng nhập').fill('promoter');
    await page.getByPlaceholder('Mật khẩu').fill('quellora1');
    await page.getByPlaceholder('Mật khẩu').press('Enter');
    await synced(page);
    await seedPhotos(page, seed);

    const ours = () =>
      page.evaluate(async () => {
        const database = await lab.openDatabase('data_101.db');
        await database.run('UPDATE photos SET fileUpload = 0');
        const start = performance.now();
        await lab.photos.UploadController.PostFile();
        while ((await database.all('SELECT id FROM photos WHERE fileUpload = 0 LIMIT 1')).length) {
          await new Promise((later) => setTimeout(later, 10));
        }
        return performance.now() - start;
      });

    /** Sends the same number of files of the same size, several at a time. Their content is encoded beforehand. */
    const bare = () =>
      page.evaluate(
        async ({ address, count, size }) => {
          const token = await lab.platform.secrets.get('SESSION-TOKEN');
          const headers = { Authorization: `Bearer ${token}`, 'Content-Type': 'application/json' };
          const PhotoData = new Uint8Array(size).toBase64();
          let next = 0;
          const start = performance.now();
          const lane = async () => {
            while (next < count) {
              const body = JSON.stringify({ PhotoName: `${next++}.jpg`, PhotoDate: 20270101, PhotoData });
              await (await fetch(address, { method: 'POST', headers, body })).json();
            }
          };
          await Promise.all(Array.from({ length: 6 }, lane));
          return performance.now() - start;
        },
        { address: `${server.url}upload/photos`, ...seed },
      );

    // There is no network in between, so this shows the cost on the device. At 80 Mbit/s both take the same time.
    await compare('upload of 100 photos of 300 KB', ours, bare);
  }),
];
