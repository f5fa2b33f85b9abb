import type { Page } from 'playwright-core';

/** Plays the cases of one platform module in the page, and fails with those that failed. */
export async function playCases(page: Page, module: string) {
  await page.waitForFunction(() => 'lab' in globalThis);
  const faults = await page.evaluate(async (module) => {
    type Lab = { cases: Record<string, Record<string, () => Promise<void>>> };
    const { lab } = globalThis as unknown as { lab: Lab };
    const faults: string[] = [];
    for (const [title, run] of Object.entries(lab.cases[module] ?? { 'no such cases': Promise.reject })) {
      await run().catch((error) => faults.push(`${title}: ${error}`));
    }
    return faults;
  }, module);
  if (faults.length) throw new Error(faults.join('\n'));
}
