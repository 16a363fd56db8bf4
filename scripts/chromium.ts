import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';

const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];

const onPath = String(process.env.PATH ?? '')
  .split(delimiter)
  .flatMap((dir) => names.map((name) => join(dir, name)));

/** The browser that the walks and the bench drive: the one named in CHROMIUM, else the first on PATH. */
export const chromium = process.env.CHROMIUM ?? onPath.find((file) => existsSync(file));
