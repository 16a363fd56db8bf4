import { execFileSync } from 'node:child_process';
import { readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { expo } from './expo';

/**
 * Exports the app for browsers. The bundler gathers whatever two screens share in one script and has
 * every start wait for it, so that start-up would grow with each screen. Here that script comes with
 * the first screen that is loaded on its own; the start screens carry what they need themselves.
 */
export function exportWeb(folder: string, env: Record<string, string> = {}) {
  execFileSync(process.execPath, [expo.cli, 'export', '--platform', 'web', '--output-dir', folder], {
    env: { ...expo.env, ...env },
    stdio: ['ignore', 'ignore', 'inherit'],
  });
  const page = join(folder, 'index.html');
  writeFileSync(page, readFileSync(page, 'utf8').replace(/<script src="([^"]*__common[^"]*)" defer><\/script>/, later));
}

const later = (_: string, shared: string) => `<script>
(() => {
  let load;
  Object.defineProperty(globalThis, '__loadBundleAsync', {
    get: () => load,
    set: (one) => { load = (path) => one('${shared}').then(() => one(path)); },
  });
})();
</script>`;

if (require.main === module) {
  const folder = process.argv[2];
  exportWeb(folder ?? 'dist/web');
  // The app of the bench, in which `tests/parts.walk.ts` tests components by themselves.
  if (!folder) exportWeb('dist/bench', { BENCH: '1' });
}
