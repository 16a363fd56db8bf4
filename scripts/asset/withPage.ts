import { chromium, type Page } from '@playwright/test';

/** Lends a browser page to `draw`; closes the browser whatever happens. */
export async function withPage(draw: (page: Page) => Promise<void>) {
  const browser = await chromium.launch({ executablePath: '/usr/bin/chromium', args: ['--no-sandbox'] });
  try {
    await draw(await browser.newPage());
  } finally {
    await browser.close();
  }
}
