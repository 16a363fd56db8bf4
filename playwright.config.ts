import { availableParallelism } from 'node:os';
import { defineConfig } from '@playwright/test';
import { chromium } from './scripts/chromium';

const timezoneId = 'Asia/Shanghai';
// The sandbox runs inside the tests, and its clock must show what the browser's does.
process.env.TZ = timezoneId;

/** Walks through the exported app; `npm test` exports it to dist/web first. */
export default defineConfig({
  testDir: 'tests',
  testMatch: '*.walk.ts',
  fullyParallel: true,
  // A walk waits about half of its time.
  workers: Math.max(2, Math.round(availableParallelism() * 0.75)),
  // Of a whole walk: a long one takes a minute on a machine that is busy with more. Its steps have limits of their own.
  timeout: 120_000,
  // A busy machine can miss a moment once; what fails twice is a fault. The list tells which walks needed it.
  retries: 1,
  expect: { timeout: 10_000 },
  reporter: [['list']],
  use: {
    actionTimeout: 30_000,
    viewport: { width: 390, height: 844 },
    hasTouch: true,
    locale: 'zh-CN',
    timezoneId,
    screenshot: 'only-on-failure',
    launchOptions: {
      executablePath: chromium,
      // As on phones, a recording goes on after a restart before anybody has touched the screen.
      args: ['--autoplay-policy=no-user-gesture-required'],
    },
  },
});
