// Installs what is missing, so that a fresh clone needs one command. Plain JavaScript: it runs before anything is installed.
import { execFileSync } from 'node:child_process';
import { existsSync, statSync } from 'node:fs';
import { delimiter, join } from 'node:path';

const windows = process.platform === 'win32';
const run = (command, ...args) => execFileSync(command, args, { stdio: 'inherit', shell: windows });

const installed = 'node_modules/.package-lock.json';
if (!existsSync(installed) || statSync(installed).mtimeMs < statSync('package-lock.json').mtimeMs) {
  console.log('Installing packages …');
  run('npm', 'ci', '--no-audit', '--no-fund');
}

const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];
const onPath = () =>
  names.some((name) => process.env.PATH?.split(delimiter).some((dir) => existsSync(join(dir, name))));
const isRoot = process.getuid?.() === 0;

if (process.argv.includes('--browser') && !process.env.CHROMIUM && !onPath()) {
  if (!existsSync('/usr/bin/apt-get') || !isRoot)
    throw new Error('The walks need Chromium: install it, or name its file in the environment variable CHROMIUM.');
  console.log('Installing Chromium …');
  run('apt-get', 'update', '-qq');
  run('apt-get', 'install', '-y', '-qq', 'chromium', 'fonts-noto-cjk');
}
