import type { Page } from 'playwright-core';
import type { Lab } from '../src/core/shell/lab.web.ts';

declare const lab: Lab;

interface Seed {
  reportId: number;
  count: number;
  /** The minimum size of each file in bytes. A plain drawing has 30,000. */
  size?: number;
  /** The photos are spread over this many days, back from today. */
  days?: number;
}

/** Saves photos of the day's first store on the phone, as the camera would. Returns the store and the day. */
export function seedPhotos(page: Page, seed: Seed) {
  return page.evaluate(async ({ reportId, count, size = 0, days = 1 }) => {
    const database = await lab.openDatabase('data_101.db');
    const [store] = await database.all<Record<'shopId' | 'auditDate', number> & Record<'shopCode', string>>(
      "SELECT * FROM storeList WHERE shopCode LIKE 'HCM%' ORDER BY orderBy LIMIT 1",
    );
    if (!store) throw new Error('no store is planned');
    await database.run(
      `INSERT INTO workResults (shopId, shopCode, shopName, address, workDate)
       SELECT shopId, shopCode, shopName, address, auditDate FROM storeList AS store
       WHERE shopId = ?1 AND NOT EXISTS (SELECT 1 FROM workResults WHERE shopId = ?1 AND workDate = store.auditDate)`,
      [store.shopId],
    );

    const canvas = new OffscreenCanvas(1280, 960);
    const context = canvas.getContext('2d') as OffscreenCanvasRenderingContext2D;
    for (let index = 0; index < count; index++) {
      // Draw a shelf with boxes, in colours that depend on the photo's number.
      context.fillStyle = `hsl(${index * 47} 30% 88%)`;
      context.fillRect(0, 0, 1280, 960);
      for (let box = 0; box < 15; box++) {
        const [x, y] = [60 + (box % 5) * 236, 70 + Math.floor(box / 5) * 290];
        context.fillStyle = `hsl(${index * 47 + box * 12} 55% ${35 + ((box * 7) % 25)}%)`;
        context.fillRect(x, y + (box % 3) * 14, 200, 230 - (box % 3) * 14);
        context.fillStyle = '#6b5b4b';
        if (box % 5 === 0) context.fillRect(30, y + 230, 1220, 18);
      }
      context.fillStyle = '#fff';
      context.font = 'bold 90px sans-serif';
      context.fillText(String(index + 1), 70, 170);
      const picture = await canvas.convertToBlob({ type: 'image/jpeg', quality: 0.8 });
      // Bytes after the end of the picture are ignored, so they can fill the file up to its size.
      const bytes = new Uint8Array(Math.max(picture.size, size));
      bytes.set(new Uint8Array(await picture.arrayBuffer()));
      await lab.platform.files.write(`Photo/seed-${reportId}-${index}.jpg`, bytes.toBase64());
    }

    const dayBefore = (back: number) => {
      const day = new Date(Date.now() - back * 86_400_000);
      return day.getFullYear() * 10_000 + (day.getMonth() + 1) * 100 + day.getDate();
    };
    const rows = Array.from({ length: count }, (_, index) => ({
      ...lab.photos.newPhoto({
        shop: store,
        day: dayBefore(index % days),
        reportId,
        photoType: 'TV',
        photoDesc: `Kệ số ${index + 1}`,
      }),
      photoPath: `file://Photo/seed-${reportId}-${index}.jpg`,
    }));
    const columns = Object.keys(rows[0] ?? {}).filter((name) => !/^shop(Lat|Long)$/.test(name));
    await database.run(
      `INSERT INTO photos (${columns}) SELECT ${columns.map((name) => `value ->> '${name}'`)} FROM json_each(?)`,
      [JSON.stringify(rows)],
    );
    return { shopId: store.shopId, day: store.auditDate };
  }, seed);
}

/** Returns files with pictures of shelves, for the phone's photo library. */
export async function shelves(page: Page, count: number) {
  await seedPhotos(page, { reportId: 201, count });
  const contents = await page.evaluate(async () => {
    const photos = await lab.photos.photosOf({ reportId: 201 });
    await (await lab.openDatabase('data_101.db')).run('DELETE FROM photos');
    return Promise.all(photos.map(({ photoPath }) => lab.platform.files.read(String(photoPath).slice(7))));
  });
  return contents.map((content, index) => ({
    name: `${index}.jpg`,
    mimeType: 'image/jpeg',
    buffer: Buffer.from(content, 'base64'),
  }));
}

/** Picks files in the file dialog that `open` opens. */
export async function pick(page: Page, files: Awaited<ReturnType<typeof shelves>>, open: () => Promise<void>) {
  const [chooser] = await Promise.all([page.waitForEvent('filechooser'), open()]);
  await chooser.setFiles(files);
}
