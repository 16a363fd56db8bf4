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
  /** Removes those of its toasts for which it is true. */
  remove?(isGone: (options: ToastOptions) => boolean): void;
}

const hosts: Host[] = [];

/** Nearer the top, so that a message from the background doesn't replace the result of the user's own action. */
const aside: ToastOptions = { position: 170 };

/** The one channel for short messages; the newest host on screen shows them. */
export const Toast = {
  options: { position: 'center' } as ToastOptions,
  show(message: string, options?: ToastOptions) {
    // Without a network all requests fail, also those in the background.
    hosts.at(-1)?.show(message, { ...Toast.options, ...(isOutage(message) && aside), ...options });
  },
  /** Why something couldn't be loaded, which may happen in the background at any time. */
  failedLoad(message: string) {
    Toast.show(message, aside);
  },
  /** Called when the user touches something or leaves the screen. */
  passOn() {
    for (const host of hosts) host.remove?.(({ passing = false }) => passing);
  },
  /** Called when a question opens, which stands in the same place. */
  makeRoom() {
    for (const host of hosts) host.remove?.(({ position }) => position === 'center');
  },
  host(show: Host['show'], remove?: Host['remove']) {
    const host = { show, remove };
    hosts.push(host);
    return () => {
      hosts.splice(hosts.indexOf(host), 1);
    };
  },
};
