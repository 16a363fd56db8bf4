// Installs what is missing, so that a fresh clone needs one command. Plain JavaScript, since it runs before that.
import { execFileSync } from 'node:child_process';
import { existsSync, statSync } from 'node:fs';
import { chromium, wholeChromium } from './chromium.js';
import { fixPackages } from './fixPackages.js';

const windows = process.platform === 'win32';
const run = (command, ...args) => execFileSync(command, args, { stdio: 'inherit', shell: windows });

const installed = 'node_modules/.package-lock.json';
if (!existsSync(installed) || statSync(installed).mtimeMs < statSync('package-lock.json').mtimeMs) {
  console.log('Installing packages …');
  run('npm', 'ci', '--no-audit', '--no-fund');
}
fixPackages();

const missing = {
  '--walks': !chromium && 'chromium-headless-shell',
  '--bench': !wholeChromium && 'chromium',
}[process.argv[2]];
if (missing) {
  if (!existsSync('/usr/bin/apt-get'))
    throw new Error('This needs Chromium: install it, or name its file in the environment variable CHROMIUM.');
  console.log('Installing Chromium …');
  const [command, ...rest] = process.getuid?.() === 0 ? ['apt-get'] : ['sudo', 'apt-get'];
  // The error of a failed command then holds what it wrote to stderr.
  const install = (...args) => execFileSync(command, [...rest, ...args], { stdio: ['inherit', 'ignore', 'pipe'] });
  install('update');
  install('install', '--yes', '--no-install-recommends', missing, 'fonts-noto-cjk');
}
