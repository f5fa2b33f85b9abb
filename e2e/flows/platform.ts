import { deepEqual } from 'node:assert/strict';
import type { Page } from 'playwright-core';
import type { Lab } from '../../src/core/shell/lab.web.ts';
import { playCases } from '../cases.ts';
import { flow } from '../flow.ts';

declare const lab: Lab;
/** The events that the page has received, as JSON texts. */
declare const heard: string[];

/**
 * Events are compared as JSON texts, because `includes` would compare objects by identity. The
 * order of the keys therefore matters. The text is passed as an argument, since the page can't see
 * variables of the test.
 */
const hears = (page: Page, told: unknown) =>
  page.waitForFunction((told) => heard.includes(told), JSON.stringify(told), { polling: 50 });

export default [
  flow('the browser replaces the functions of a phone, and keeps their data', async ({ page, open }) => {
    await open();
    for (const module of ['base64', 'device', 'files', 'keyValue', 'secrets', 'uuid']) await playCases(page, module);

    // The device id and the push token have no known value, so they are only compared before and
    // after the reload. The other three are also checked against what was written.
    const kept = () =>
      page.evaluate(async () => {
        const { device, files, keyValue, push, secrets } = lab.platform;
        const own = [await device.uniqueId(), await push.pushToken()];
        return [...own, await keyValue.get('kept'), await secrets.get('KEPT'), await files.read('Photo/kept.jpg')];
      });
    await page.evaluate(async () => {
      const { files, keyValue, secrets } = lab.platform;
      // Clearing has to finish first, or it could remove the value that is set next.
      await keyValue.clear();
      await Promise.all([keyValue.set('kept', '1'), secrets.set('KEPT', '2'), files.write('Photo/kept.jpg', 'AAAA')]);
    });
    const before = await kept();
    deepEqual(before.slice(2), ['1', '2', 'AAAA']);
    await page.reload();
    // The reload discards the page's globals, so `lab` must exist again before it is used.
    await page.waitForFunction(() => 'lab' in globalThis);
    deepEqual(await kept(), before);
  }),

  flow('position, network and push messages arrive', async ({ page, context, server, open }) => {
    await open();
    await page.waitForFunction(() => 'lab' in globalThis);
    const found = await page.evaluate(() => lab.platform.location.currentPosition({ highAccuracy: true }));
    deepEqual({ latitude: found.latitude, longitude: found.longitude }, server.centre);

    await page.evaluate(() => {
      const heard: string[] = [];
      const hear = (told: unknown) => heard.push(JSON.stringify(told));
      const { location, network, push } = lab.platform;
      // The list is made global so that later calls from the test can find it.
      Object.assign(globalThis, { heard });
      location.watchPosition(({ latitude, longitude }) => hear([latitude, longitude]));
      network.onNetworkChange(hear);
      push.registerPush({
        initial: (message) => hear({ initial: message }),
        foreground: ({ data }) => hear({ foreground: data }),
        background: hear,
        opened: hear,
      });
    });
    // The null means that no message opened the app. Waiting for it also makes sure that the
    // listeners are registered before the server pushes.
    await hears(page, { initial: null });
    await context.setGeolocation({ latitude: 10.5, longitude: 106.5 });
    await hears(page, [10.5, 106.5]);
    server.push({ data: { type: 'REQUEST', shopId: '12' } });
    await hears(page, { foreground: { type: 'REQUEST', shopId: '12' } });
    await context.setOffline(true);
    await hears(page, { connected: false, reachable: false });
    deepEqual(await page.evaluate(() => lab.platform.network.networkState()), { connected: false, reachable: false });
  }),
];
