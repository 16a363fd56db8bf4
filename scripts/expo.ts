import { spawn } from 'node:child_process';

/** Runs the project's own Expo, which neither looks for newer versions nor tells anyone that it ran. */
export const expo = (args: string[], options: { cwd?: string; env?: Record<string, string> } = {}) =>
  spawn(process.execPath, [require.resolve('expo/bin/cli'), ...args], {
    cwd: options.cwd,
    env: { ...process.env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', BROWSER: 'none', ...options.env },
    stdio: ['ignore', 'pipe', 'pipe'],
  });
