import { chromium as browsers, type Page } from '@playwright/test';
import { chromium } from '../chromium';

/** Lends a browser page to `draw`; closes the browser whatever happens. */
export async function withPage(draw: (page: Page) => Promise<void>) {
  const browser = await browsers.launch({ executablePath: chromium });
  try {
    await draw(await browser.newPage());
  } finally {
    await browser.close();
  }
}
