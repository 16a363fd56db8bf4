// Plain JavaScript, since `ready.mjs` needs it before any package is installed.
const { existsSync } = require('node:fs');
const { delimiter, join } = require('node:path');

const whole = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];
const onMac = '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome';

const folders = String(process.env.PATH ?? '').split(delimiter);
const find = (names) =>
  process.env.CHROMIUM ||
  [...names.flatMap((name) => folders.map((folder) => join(folder, name))), onMac].find((file) => existsSync(file));

/** The browser that the walks drive. The one that can't open windows needs a third less of the processor. */
exports.chromium = find(['chromium-headless-shell', ...whole]);
/** The one that the bench measures: its figures stand for what users have. */
exports.wholeChromium = find(whole);
