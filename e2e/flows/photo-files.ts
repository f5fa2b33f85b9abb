/*
 * Puts twelve photos on the phone, one from the camera and eleven from the picture library, and
 * uploads them while the server refuses six files. The page is then reloaded, so the second
 * attempt depends on what the phone has stored and not on memory. At the end the path, the hash
 * and the number of arrivals on the server are compared with the phone's own records and files.
 */
import { deepEqual, equal } from 'node:assert/strict';
import { createHash } from 'node:crypto';
import type { Page } from 'playwright-core';
import type { Lab } from '../../src/core/shell/lab.web.ts';
import { flow } from '../flow.ts';
import { signIn, until } from '../visit.ts';

declare const lab: Lab;

/**
 * Also passed as the shop of a new photo, for which it carries the `shopId`.
 */
const report = { shopId: 5, workDate: 20270101, reportId: 12 };

/** Opens the camera or the picture library for a photo of the report. */
const launch = (page: Page, from: 'cameraStart' | 'imageGalleryLaunch') =>
  page.evaluate(
    ({ from, report }) => {
      const { NativeCamera, newPhoto } = lab.photos;
      const template = newPhoto({ shop: report, day: report.workDate, reportId: report.reportId, photoType: 'A' });
      // Not awaited, so the evaluation ends while the camera or the file chooser is still open and
      // the flow can operate it.
      void NativeCamera[from](template, () => undefined);
    },
    { from, report },
  );

const photos = (page: Page) => page.evaluate(({ reportId }) => lab.photos.photosOf({ reportId }), report);

/** The contents of the photo files on the phone, in the order of the photos. */
const contents = (page: Page) =>
  page.evaluate(async ({ reportId }) => {
    const rows = await lab.photos.photosOf({ reportId });
    return Promise.all(rows.map(({ photoPath }) => lab.platform.files.read(String(photoPath).replace('file://', ''))));
  }, report);

export default [
  flow(
    'photos are taken, and every file arrives once although half are refused at first and the page is reloaded',
    async (stage) => {
      const { page, server, shot } = stage;
      await signIn(stage);
      await launch(page, 'cameraStart');
      const shutter = page.getByRole('button', { name: 'Chụp', exact: true });
      await shutter.waitFor();
      await page.waitForTimeout(500);
      await shot('viewfinder');
      await shutter.tap();
      await until(async () => (await photos(page)).length === 1);
      await launch(page, 'cameraStart');
      await page.getByRole('button', { name: 'Đóng' }).last().tap();

      const [first = ''] = await contents(page);
      const buffer = Buffer.from(first, 'base64');
      // A JPEG file starts with these two bytes, so the camera really stored a picture.
      equal(buffer.subarray(0, 2).toString('hex'), 'ffd8');
      // All eleven hold the same picture, so equal hashes alone would not show that each one
      // arrived. The paths tell them apart.
      const picked = Array.from({ length: 11 }, (_, index) => ({
        name: `${index}.jpg`,
        mimeType: 'image/jpeg',
        buffer,
      }));
      // The wait for the chooser starts before the launch, or its event could be missed.
      const [chooser] = await Promise.all([page.waitForEvent('filechooser'), launch(page, 'imageGalleryLaunch')]);
      await chooser.setFiles(picked);
      // One taken and eleven picked make 12, so the camera that was closed without a shot added
      // nothing.
      await until(async () => (await photos(page)).length === 12);

      server.fail('upload/photos', 'refuse', 6);
      await page.evaluate((report) => lab.photos.UploadController.uploadServer(report, [{ answer: 1 }]), report);
      // The phone has marked the six files that the server accepted.
      await until(async () => (await photos(page)).filter(({ fileUpload }) => fileUpload).length === 6);
      await page.reload();
      // After a reload `lab` is missing until the app has started, and the call below would fail
      // without it.
      await page.waitForFunction(() => 'lab' in globalThis);
      await page.evaluate(() => lab.photos.UploadController.PostFile());
      await until(async () => (await photos(page)).every(({ dataUpload, fileUpload }) => dataUpload && fileUpload));

      const hash = (content: string) => createHash('sha256').update(Buffer.from(content, 'base64')).digest('hex');
      const kept = await contents(page);
      // Both lists come from `photosOf` for the same report, so the index pairs each photo with
      // its own content.
      const expected = (await photos(page)).map(({ photoDate, photoPath }, index) => ({
        path: `uploaded/${photoDate}/${photoPath?.split('/').at(-1)}`,
        hash: hash(kept[index] ?? ''),
        times: 1,
      }));
      const arrived = server.photos().map(({ path, hash, times }) => ({ path, hash, times }));
      const byPath = (a: { path: string }, b: { path: string }) => a.path.localeCompare(b.path);
      // Sorted because the order of arrival does not matter here. A file received twice would fail
      // on `times`.
      deepEqual(arrived.sort(byPath), expected.sort(byPath));
    },
  ),
];
