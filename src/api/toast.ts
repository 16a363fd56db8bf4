export interface ToastOptions {
  /** Offset from the top of the screen, or its centre. */
  position?: number | 'center';
  /** Milliseconds. */
  duration?: number;
}

type Host = (message: string, options: ToastOptions) => void;
const hosts: Host[] = [];

/** The one channel for short messages; the newest host on screen shows them. */
export const Toast = {
  options: { position: 'center' } as ToastOptions,
  show(message: string, options?: ToastOptions) {
    hosts.at(-1)?.(message, { ...Toast.options, ...options });
  },
  host(host: Host) {
    hosts.push(host);
    return () => {
      hosts.splice(hosts.indexOf(host), 1);
    };
  },
};
