import { setting } from '@/platform/settings';
import '@/platform/random';

/**
 * The package is loaded when first needed, so that the sign-in screens don't wait for it. While it loads it looks for
 * the global random source, which the import of `platform/random` installs. `require` gives the class itself.
 */
function cipher(key: string) {
  const JSEncrypt = require('jsencrypt') as typeof import('jsencrypt').JSEncrypt;
  const made = new JSEncrypt();
  made.setKey(key);
  return made;
}

let platformKey: ReturnType<typeof cipher> | undefined;
let clientKey: ReturnType<typeof cipher> | undefined;

const mostBytes = 117;

/** Encrypts a text so that only the backend can read it. Empty when the text exceeds the 117 bytes that fit. */
export function rsaEncrypt(text: string): string {
  // The package counts letters, not bytes, and would silently encrypt only the end of a longer text.
  if (new TextEncoder().encode(text).length > mostBytes) return '';
  platformKey ??= cipher(setting('PLATFORM_PUBLIC_KEY'));
  return platformKey.encrypt(text) || '';
}

/** What the backend encrypted for this client; empty when it isn't that. */
export function decryptWithPrivateKey(ciphertext: string): string {
  clientKey ??= cipher(setting('CLIENT_PRIVATE_KEY'));
  return clientKey.decrypt(ciphertext) || '';
}
