// Plain JavaScript, for it is also asked before any package is installed.
const { existsSync } = require('node:fs');
const { delimiter, join } = require('node:path');

const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];

const onPath = String(process.env.PATH ?? '')
  .split(delimiter)
  .flatMap((dir) => names.map((name) => join(dir, name)));

/** The browser that the walks and the bench drive: the one named in CHROMIUM, else the first on PATH. */
exports.chromium = process.env.CHROMIUM || onPath.find((file) => existsSync(file));
