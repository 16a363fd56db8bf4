/*
 * Runs the sandbox in this process and the bundler as its child on a free port, and prints the
 * address to open only once a first bundle has been fetched. The sandbox learns the bundler's
 * address before the bundler runs. The child's exit ends this process, and this process kills the
 * child when it exits.
 */
import { spawn } from 'node:child_process';
import { type AddressInfo, createServer } from 'node:net';
import { accounts } from '../sandbox/accounts';
import { welcome } from '../sandbox/partners/welcome';
import { startSandbox } from '../sandbox/server';
import { expo } from './expo';

const port = Number(process.env.PORT ?? 8090);

/** The app with its stand-ins under one address: the sandbox in this process, the bundler beside it. */
async function start() {
  console.log('Starting …');
  const bundlerPort = await freePort();
  const bundler = `http://localhost:${bundlerPort}`;
  welcome(await startSandbox({ port, app: bundler }));

  const running = spawn(process.execPath, [expo.cli, 'start', '--port', String(bundlerPort)], {
    env: { ...expo.env, BROWSER: 'none' },
    stdio: ['ignore', 'ignore', 'inherit'],
  });
  running.on('exit', (code) => process.exit(code ?? 0));
  process.on('exit', () => running.kill());
  // A signal would by default end Node without an `exit` event, and the handler above would not
  // stop the bundler.
  for (const signal of ['SIGINT', 'SIGTERM'] as const) process.on(signal, () => process.exit());

  await warmUp(bundler);
  console.log(`\nOpen http://localhost:${port}\n\n${accounts}\n`);
}

const freePort = () =>
  new Promise<number>((resolve) => {
    // Port 0 lets the system pick; the probe closes before the number is handed on, so the bundler
    // can listen there.
    const probe = createServer().listen(0, () => {
      const { port } = probe.address() as AddressInfo;
      probe.close(() => resolve(port));
    });
  });

/** The first bundle takes a while: better now than with a blank page in front of somebody. */
async function warmUp(bundler: string) {
  for (;;) {
    // Until the bundler listens, the failed fetch counts as an empty page, which has no match and
    // leads to another try.
    const page = await fetch(bundler).then(
      (answer) => answer.text(),
      () => '',
    );
    const bundle = page.match(/src="(\/index[^"]+)"/)?.[1];
    // The address comes out of HTML, where `&` is escaped. Reading the whole text waits until the
    // bundle is complete.
    if (bundle) return void (await (await fetch(bundler + bundle.replaceAll('&amp;', '&'))).text());
    await new Promise((resolve) => setTimeout(resolve, 300));
  }
}

start().catch(({ code, message }) => {
  console.error(code === 'EADDRINUSE' ? `Port ${port} is taken. Name another one: PORT=8100 npm start` : message);
  process.exit(1);
});
