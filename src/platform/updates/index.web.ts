/*
 * Changes which package id the page plays, with site data as the memory between loads. `check`
 * tells the partner the installed id, `download` fetches and verifies a package, and both switch
 * methods note its id as the next one. The following load turns that note into the installed id,
 * before `check` can read it, and reports a first start.
 */
import { partner } from '@/platform/partner.web';
import { setting } from '@/platform/settings';
import { siteData } from '@/platform/siteData.web';
import type { UpdateCheck, Updates } from './types';

interface Package {
  id: string;
  url: string;
  /** SHA-256 of the content, hexadecimal. */
  hash: string;
  /** Signs the content with the platform's key; Base64. */
  signature?: string;
}

const installedKey = 'update/installed';
const nextKey = 'update/next';

/** The page always runs the same code; only the id of the package that it plays changes. */
const next = siteData.getItem(nextKey);
// Removing the note makes this a first start only once: the load after it finds none.
if (next) {
  siteData.setItem(installedKey, next);
  siteData.removeItem(nextKey);
}

const bytesOf = (base64: string) => Uint8Array.from(atob(base64), (letter) => letter.charCodeAt(0));

async function isSound(content: ArrayBuffer, { hash, signature = '' }: Package): Promise<boolean> {
  const digest = new Uint8Array(await crypto.subtle.digest('SHA-256', content));
  // Two digits for each byte keep the text at 64 characters: 10 becomes `0a`. `hash` has to be in
  // lower case to match.
  if (Array.from(digest, (byte) => byte.toString(16).padStart(2, '0')).join('') !== hash) return false;
  const publicKey = setting('PLATFORM_PUBLIC_KEY');
  // Without a configured key the hash alone decides.
  if (!publicKey) return true;
  const scheme = { name: 'RSASSA-PKCS1-v1_5', hash: 'SHA-256' };
  const key = await crypto.subtle.importKey('spki', bytesOf(publicKey), scheme, false, ['verify']);
  return crypto.subtle.verify(scheme, key, bytesOf(signature), content);
}

export const updates: Updates = {
  isFirstTime: Boolean(next),
  isRolledBack: false,
  markSuccess() {},
  check: (appKey) => partner<UpdateCheck>('update/check', { appKey, installed: siteData.getItem(installedKey) ?? '' }),
  async download(update) {
    const described = update as Package;
    const response = await fetch(described.url);
    const content = await response.arrayBuffer();
    return response.ok && (await isSound(content, described)) ? described.id : undefined;
  },
  switchNow(id) {
    siteData.setItem(nextKey, id);
    location.reload();
  },
  switchAtNextStart: (id) => siteData.setItem(nextKey, id),
};
