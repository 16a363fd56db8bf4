/*
 * Answers permission questions in a browser, where names map to the few permissions that browsers
 * know. Checks run side by side and only read the state; a request triggers the browser's prompts
 * one by one, ignores how each ends, and takes its result from a fresh check.
 */
import type { Permission, Permissions } from './types';

interface BrowserPermission {
  name: string;
  /** Whether the machine lacks the device that the permission is about. */
  isMissing?(): Promise<boolean>;
  /** Makes the browser ask. */
  ask(): Promise<unknown>;
}

const position: BrowserPermission = {
  name: 'geolocation',
  // Success and failure both resolve, so a refusal isn't an error here. Any cached position will
  // do, since only the prompt matters.
  ask: () => new Promise((asked) => navigator.geolocation.getCurrentPosition(asked, asked, { maximumAge: Infinity })),
};

const recording = (name: string, kind: MediaDeviceKind, wanted: MediaStreamConstraints): BrowserPermission => ({
  name,
  // Without a camera or microphone nothing could ever be granted, so callers would be stuck at the
  // permission.
  isMissing: async () => !(await navigator.mediaDevices.enumerateDevices()).some((one) => one.kind === kind),
  ask: async () => {
    const stream = await navigator.mediaDevices.getUserMedia(wanted);
    // The stream was opened just for the prompt; left running, it would keep the device in use.
    for (const track of stream.getTracks()) track.stop();
  },
});

const permissionsOfBrowsers: Partial<Record<Permission, BrowserPermission>> = {
  fineLocation: position,
  coarseLocation: position,
  alwaysLocation: position,
  backgroundLocation: position,
  camera: recording('camera', 'videoinput', { video: true }),
  microphone: recording('microphone', 'audioinput', { audio: true }),
  notifications: { name: 'notifications', ask: () => Notification.requestPermission() },
};

/** What a browser has no permission for, or no device, counts as granted; so does all outside a secure context. */
async function isGranted({ name, isMissing }: BrowserPermission): Promise<boolean> {
  try {
    const { state } = await navigator.permissions.query({ name: name as PermissionName });
    return state === 'granted' || Boolean(await isMissing?.());
  } catch {
    // The query rejects for names that the browser doesn't know.
    return true;
  }
}

const check: Permissions['check'] = (permissions) =>
  Promise.all(
    permissions.map(async (one) => {
      const known = isSecureContext && permissionsOfBrowsers[one];
      return known ? isGranted(known) : true;
    }),
  );

export const permissions: Permissions = {
  check,
  async request(wanted) {
    const known = isSecureContext ? new Set(wanted.map((one) => permissionsOfBrowsers[one])) : [];
    // The set merges names with the same permission, such as the four for location, and may hold
    // undefined for unknown ones, which is skipped.
    for (const one of known) if (one && !(await isGranted(one))) await one.ask().catch(() => {});
    return check(wanted);
  },
};
