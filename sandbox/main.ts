/*
 * Starts the sandbox, then prints its address and accounts; a failed start prints its message and
 * sets exit code 1.
 */
import { accounts } from './accounts';
import { startSandbox } from './server';

startSandbox({ port: Number(process.env.PORT ?? 8090), app: process.env.APP }).then(
  ({ port }) => console.log(`Open http://localhost:${port}\n\n${accounts}\n`),
  ({ message }) => {
    console.error(message);
    process.exitCode = 1;
  },
);
