import { isOutage } from './failureText';

export interface ToastOptions {
  /** Offset from the top of the screen, or its centre. */
  position?: number | 'center';
  /** Milliseconds. */
  duration?: number;
  /** For remarks: it disappears with the next touch, or with the screen that it is about. */
  passing?: boolean;
}

interface Host {
  show(message: string, options: ToastOptions): void;
  /** Removes the toasts that are `passing`. */
  passOn?(): void;
}

const hosts: Host[] = [];

/**
 * Without a network one load after the other fails. These messages stand further up, so that they don't replace others.
 */
const outage: ToastOptions = { position: 170 };

/** The one channel for short messages; the newest host on screen shows them. */
export const Toast = {
  options: { position: 'center' } as ToastOptions,
  show(message: string, options?: ToastOptions) {
    hosts.at(-1)?.show(message, { ...Toast.options, ...(isOutage(message) && outage), ...options });
  },
  /** Called when the user touches something or leaves the screen. */
  passOn() {
    for (const host of hosts) host.passOn?.();
  },
  host(show: Host['show'], passOn?: Host['passOn']) {
    const host = { show, passOn };
    hosts.push(host);
    return () => {
      hosts.splice(hosts.indexOf(host), 1);
    };
  },
};
