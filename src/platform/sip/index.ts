import { startUserAgent } from './startUserAgent';
import type { StartSipAgent } from './types';

export const startSipAgent: StartSipAgent = async (account, onCall) => {
  // The phone's engine has nothing of its own to talk through.
  const { registerGlobals } = await import('react-native-webrtc');
  registerGlobals();
  return startUserAgent(account, onCall, { scheme: 'wss' });
};
