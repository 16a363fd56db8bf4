import { test as base, expect, type Page } from '@playwright/test';
import type { Settings } from '@/platform/settings';
import { type Sandbox, startSandbox } from '../sandbox/server';

interface World {
  /** Settings of the app under test, laid over the sandbox's own. */
  settings: Settings;
  /** The walk's own world outside the app. */
  sandbox: Sandbox;
}

/** The folder of the exported app; WALK_APP can name another one. */
const app = process.env.WALK_APP ?? 'dist/web';

export const test = base.extend<World>({
  settings: [{}, { option: true }],
  sandbox: async ({ settings }, use) => {
    const sandbox = await startSandbox({ app, settings, quiet: true });
    await use(sandbox);
    await sandbox.close();
  },
  baseURL: async ({ sandbox }, use) => use(sandbox.url),
  permissions: ['geolocation', 'camera', 'microphone'],
  geolocation: { latitude: 31.2989, longitude: 120.5853 },
});

export { expect };

/** A text on screen; screens below the current one stay in the page, hidden. */
export const shown = (page: Page, text: string | RegExp) => page.getByText(text).filter({ visible: true }).first();

/** How the app tells that a call got no answer, or that it couldn't be sent. */
export const noAnswer = /^(网络异常|没有网络|没有收到结果)，/;

/** The element with exactly this text; the uppermost one when a dialog repeats a word of the screen. */
export const control = (page: Page, text: string) =>
  page.getByText(text, { exact: true }).filter({ visible: true }).last();

export const tap = (page: Page, text: string) => control(page, text).click();

export const type = (page: Page, field: string, text: string) =>
  page.getByPlaceholder(field).filter({ visible: true }).fill(text);

/** A field or a button that is known by its label. */
export const labelled = (page: Page, label: string) =>
  page.getByLabel(label, { exact: true }).filter({ visible: true }).last();

export const goBack = (page: Page) => labelled(page, '返回').click();

export async function expectAbove(page: Page, upper: string, lower: string) {
  const heightOf = async (text: string) => (await shown(page, text).boundingBox())?.y ?? Number.NaN;
  await expect.poll(async () => (await heightOf(upper)) < (await heightOf(lower))).toBe(true);
}

/** Drags a row above the first one. Tries again, since rows can't be picked up until their last order is settled. */
export async function dragAbove(page: Page, text: string, first: string) {
  const placeOf = async (row: string) => (await shown(page, row).boundingBox()) ?? { x: 0, y: 0 };
  const short = { timeout: 1500 };
  await expect(async () => {
    await page.mouse.up();
    const { x, y } = await placeOf(text);
    await page.mouse.move(x, y);
    await page.mouse.down();
    await expect.poll(async () => (await placeOf(text)).x, short).not.toBe(x);
    await page.mouse.move(x, 60, { steps: 10 });
    await expect.poll(async () => (await placeOf(first)).y, short).toBeGreaterThan((await placeOf(text)).y);
    await page.mouse.up();
  }).toPass();
}

/** What the backend was called with, oldest first. */
export const callsOf = ({ requests }: Sandbox, operation: Sandbox['requests'][number]['name']) =>
  requests.filter(({ name }) => name === operation).map(({ params }) => params);

/** Makes the next uploads fail. The route stays: removing it would leave other running uploads without an answer. */
export async function loseUploads(page: Page, count: number) {
  let left = count;
  await page.route('**/oss', (route) => {
    left -= 1;
    return left < 0 ? route.continue() : route.abort();
  });
}
