import { spawn } from 'node:child_process';
import { cpSync, mkdirSync, rmSync, symlinkSync } from 'node:fs';
import { join } from 'node:path';
import { expo } from './expo';

const environment = { ...expo.env, CI: '1' };

/** Runs one check quietly; its output shows when it fails. */
function check(name: string, command: string, cwd = '.'): Promise<void> {
  const began = Date.now();
  return new Promise((resolve, reject) => {
    const run = spawn(command, { shell: true, cwd, env: environment, stdio: ['ignore', 'pipe', 'pipe'] });
    let output = '';
    for (const stream of [run.stdout, run.stderr])
      stream.on('data', (part) => {
        output += part;
      });
    run.on('close', (code) => {
      const took = `${((Date.now() - began) / 1000).toFixed(1)} s`;
      console.log(`${code ? '✗' : '✓'} ${name} (${took})`);
      if (!code) return resolve();
      console.log(output);
      reject(new Error(`${name} failed`));
    });
  });
}

/** Native projects come out of a copy: generating them rewrites files of the project. */
async function nativeProjects() {
  const copy = join('dist', 'native');
  rmSync(copy, { recursive: true, force: true });
  mkdirSync(copy, { recursive: true });
  for (const name of [
    'app.config.ts',
    'scripts/nativeFixes.ts',
    'scripts/fixPackages.js',
    'scripts/packageFixes',
    'package.json',
    'tsconfig.json',
    'src/asset',
    'src/api/version.json',
  ])
    cpSync(name, join(copy, name), { recursive: true });
  symlinkSync('../../node_modules', join(copy, 'node_modules'), 'junction');
  await check('native projects', 'npx expo prebuild --no-install', copy);
}

async function phones() {
  await check('Android bundle', 'npx expo export --platform android --output-dir dist/android');
  // The bytecode compiler is slow and the same for both systems, so the Android bundle is enough to test it.
  await check('iOS bundle', 'npx expo export --platform ios --no-bytecode --output-dir dist/ios');
  await nativeProjects();
}

/** Waits for all, so that every failure is told and nothing runs on after the first. */
async function all(...checks: Promise<void>[]) {
  const results = await Promise.allSettled(checks);
  const failures = results.flatMap((one) => (one.status === 'rejected' ? String(one.reason.message) : []));
  if (failures.length) throw new Error(failures.join('\n'));
}

/** What takes long goes side by side, but one bundler at a time: each fills the memory of a small machine. */
async function test() {
  await all(
    check('format and lint', 'npx biome ci --colors=off .'),
    check('types', 'npx tsc --noEmit'),
    check('types that phones have', 'npx tsc --noEmit -p src'),
  );
  await all(check('rules and components', 'npx jest'), check('web bundles', 'npx tsx scripts/exportWeb.ts'));
  await all(check('walks', 'npx playwright test'), phones());
}

test().catch(({ message }) => {
  console.error(message);
  process.exit(1);
});
