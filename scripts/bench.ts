import { type BrowserContext, chromium as browsers, type Page } from '@playwright/test';
import { type Sandbox, startSandbox } from '../sandbox/server';
import { enter } from '../tests/steps';
import { wholeChromium } from './chromium';
import { exportWeb } from './exportWeb';

const slowdown = 4;
const runs = 21;
const rows = 10_000;
/** More pages than arrive while the end of the list is scrolled. */
const pages = 30;
const pageSize = 15;
/** A frame that takes longer than this is seen as a stutter. */
const slowFrame = 50;

const median = (values: number[]) => values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)] ?? 0;

async function slowPage(context: BrowserContext): Promise<Page> {
  const page = await context.newPage();
  await (await context.newCDPSession(page)).send('Emulation.setCPUThrottlingRate', { rate: slowdown });
  return page;
}

interface Start {
  name: string;
  url: string;
  /** Selector of something that shows once the user can go on. */
  ready: string;
  newContext(): Promise<BrowserContext>;
}

/** Milliseconds until the first screen shows, and the JavaScript loaded by then; the cache is empty. */
async function startUp({ url, ready, newContext }: Start) {
  const context = await newContext();
  const page = await slowPage(context);
  await page.goto(url, { waitUntil: 'commit' });
  // The page itself reads the clock: a question from outside would wait for the work that follows the frame.
  const shown = await page.waitForFunction((selector) => document.querySelector(selector) && performance.now(), ready, {
    polling: 'raf',
  });
  const time = Number(await shown.jsonValue());
  const loaded = await page.evaluate(
    (time) =>
      (performance.getEntriesByType('resource') as PerformanceResourceTiming[])
        .filter(({ name, responseEnd }) => name.endsWith('.js') && responseEnd < time)
        .reduce((sum, { encodedBodySize }) => sum + encodedBodySize, 0),
    time,
  );
  await context.close();
  return { time, loaded };
}

/** The starts take turns and are compared within a turn, since other work on the machine slows all of a turn alike. */
async function compareStarts(starts: Start[]) {
  const measured = starts.map(() => [] as Awaited<ReturnType<typeof startUp>>[]);
  for (let run = 0; run < runs; run++)
    for (const [i, start] of starts.entries()) measured[i]?.push(await startUp(start));

  console.log(`Time to the first screen, processor slowed ${slowdown} times, median of ${runs}:`);
  for (const [i, { name }] of starts.entries()) {
    const times = measured[i]?.map(({ time }) => time) ?? [];
    const ratios = times.map((time, turn) => time / (measured[0]?.[turn]?.time ?? 0));
    const loaded = Math.round((measured[i]?.[0]?.loaded ?? 0) / 1024);
    console.log(
      `  ${name}: ${Math.round(median(times))} ms, ${median(ratios).toFixed(2)} ×, ${loaded} KB of JavaScript`,
    );
  }
}

/** Frames over the limit while the list moves on by `step` points in each, from its top or from its end. */
async function scrolling(page: Page, step: number, fromEnd = false) {
  const frames = await page.evaluate(
    async ([step, fromEnd]) => {
      const list = [...document.querySelectorAll('div')].find(
        (one) => one.scrollHeight > 10 * one.clientHeight && getComputedStyle(one).overflowY !== 'visible',
      );
      if (list && fromEnd) {
        list.scrollTop = list.scrollHeight;
        await new Promise((drawn) => setTimeout(drawn, 1000));
      }
      const times: number[] = [];
      let before = performance.now();
      for (let frame = 0; frame < 300; frame++) {
        list?.scrollBy(0, step);
        await new Promise(requestAnimationFrame);
        const now = performance.now();
        times.push(now - before);
        before = now;
      }
      return times;
    },
    [step, fromEnd] as const,
  );
  const slow = frames.filter((one) => one > slowFrame).length;
  return `${slow} of ${frames.length} frames over ${slowFrame} ms, the longest ${Math.round(Math.max(...frames))} ms`;
}

const employee = (_: unknown, i: number) => ({
  id: `${i}`,
  employeeId: `EP${i}`,
  name: `${i + 1}号员工`,
  departmentName: `园区${(i % 9) + 1}店`,
  jobName: '置业顾问',
});

/** Signs in once; returns a function that makes contexts in which the same user starts the app again. */
async function signedIn(sandbox: Sandbox, newContext: (baseURL?: string) => Promise<BrowserContext>) {
  const context = await newContext(sandbox.url);
  const page = await context.newPage();
  await enter(page);
  // The app saves its state with a short delay.
  await page.waitForTimeout(1000);
  const secrets = await page.evaluate(() => ({ ...sessionStorage }));
  const storageState = await context.storageState();
  await context.close();
  return async () => {
    const again = await newContext();
    await again.addInitScript((kept) => Object.assign(sessionStorage, kept), secrets);
    await again.addCookies(storageState.cookies);
    await again.addInitScript(
      (kept) => {
        for (const { name, value } of kept) localStorage.setItem(name, value);
      },
      storageState.origins.flatMap((origin) => origin.localStorage),
    );
    return again;
  };
}

async function bench() {
  console.log('Building …');
  exportWeb('dist/web');
  exportWeb('dist/bench', { BENCH: '1' });
  const browser = await browsers.launch({ executablePath: wholeChromium });
  const permissions = ['geolocation', 'camera', 'microphone'];
  const newContext = (baseURL?: string) =>
    browser.newContext({ baseURL, viewport: { width: 390, height: 844 }, permissions });
  const app = await startSandbox({ app: 'dist/web', quiet: true });
  const bare = await startSandbox({ app: 'dist/bench', quiet: true });

  const asUser = await signedIn(app, newContext);

  await compareStarts([
    { name: 'app of one screen', url: bare.url, ready: '[role=button]', newContext },
    { name: 'sign-in', url: app.url, ready: '[role=button]', newContext },
    { name: 'workstation', url: app.url, ready: '[role=button]', newContext: asUser },
  ]);

  const total = rows + pages * pageSize;
  const staff = Array.from({ length: total }, employee);
  bare.order('employeeList', { data: { records: staff.slice(0, rows), total } });
  for (let from = rows; from < total; from += pageSize)
    bare.order('employeeList', { delay: 60, data: { records: staff.slice(from, from + pageSize), total } });
  const page = await slowPage(await asUser());
  await page.goto(`${bare.url}/#list`);
  await page.getByText(/^1号员工/).waitFor();
  console.log(`Scrolling ${rows} rows: ${await scrolling(page, 120)}`);
  const atEnd = await scrolling(page, 60, true);
  const loaded = bare.requests.filter(({ name }) => name === 'employeeList').length - 1;
  console.log(`Loading ${loaded} more pages while scrolling: ${atEnd}`);

  await browser.close();
  await Promise.all([app.close(), bare.close()]);
}

bench().then(
  () => process.exit(),
  (error) => {
    console.error(error);
    process.exit(1);
  },
);
