import { startUserAgent } from './startUserAgent';
import type { StartSipAgent } from './types';

/** The sandbox has no certificate and no voice: what is said in its calls can only be read in the panel. */
export const startSipAgent: StartSipAgent = async (account, onCall) =>
  startUserAgent(account, onCall, {
    scheme: location.protocol === 'https:' ? 'wss' : 'ws',
    voice: (await hasMicrophone()) ? undefined : silence(),
  });

async function hasMicrophone() {
  const devices = await navigator.mediaDevices?.enumerateDevices();
  return Boolean(devices?.some(({ kind }) => kind === 'audioinput'));
}

const silence = () => new AudioContext().createMediaStreamDestination().stream;
