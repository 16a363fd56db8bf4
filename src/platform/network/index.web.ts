import type { OnNetwork } from './types';

interface Connection extends EventTarget {
  type?: string;
  effectiveType?: string;
}

/** Only mobile browsers tell the kind of network; the others are taken to be on Wi-Fi. */
const connection = (navigator as { connection?: Connection }).connection;

function netType(): string {
  if (!navigator.onLine) return 'none';
  const type = connection?.type ?? 'wifi';
  return (type === 'cellular' && connection?.effectiveType) || type;
}

export const onNetwork: OnNetwork = (listener) => {
  const stop = new AbortController();
  const tell = () => listener(netType());
  const { signal } = stop;
  addEventListener('online', tell, { signal });
  addEventListener('offline', tell, { signal });
  connection?.addEventListener('change', tell, { signal });
  tell();
  return () => stop.abort();
};
