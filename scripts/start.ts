import { accounts } from '../sandbox/accounts';
import { welcome } from '../sandbox/partners/welcome';
import { startSandbox } from '../sandbox/server';
import { expo } from './expo';

const port = Number(process.env.PORT ?? 8090);
const bundler = `http://localhost:${port + 1}`;

/** The app with its stand-ins under one address: the sandbox in this process, the bundler beside it. */
async function start() {
  console.log('Starting …');
  const running = expo(['start', '--port', String(port + 1)]);
  running.stderr.pipe(process.stderr);
  running.on('exit', (code) => process.exit(code ?? 0));
  process.on('exit', () => running.kill());
  for (const signal of ['SIGINT', 'SIGTERM'] as const) process.on(signal, () => process.exit());

  welcome(await startSandbox({ port, app: bundler }));
  await warmUp();
  console.log(`\nOpen http://localhost:${port}\n\n${accounts}\n`);
}

/** The first bundle takes a while: better now than with a blank page in front of somebody. */
async function warmUp() {
  for (;;) {
    const page = await fetch(bundler).then(
      (answer) => answer.text(),
      () => '',
    );
    const bundle = page.match(/src="(\/index[^"]+)"/)?.[1];
    if (bundle) return void (await (await fetch(bundler + bundle.replaceAll('&amp;', '&'))).text());
    await new Promise((resolve) => setTimeout(resolve, 300));
  }
}

void start();
