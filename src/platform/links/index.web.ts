/*
 * Shows a notice for `tel:` addresses, opens web pages in a new tab, and answers false for other
 * schemes or a blocked tab.
 */
import { notify } from '@/platform/standIn.web';
import type { OpenLink } from './types';

export const openLink: OpenLink = async (url) => {
  if (!URL.canParse(url, location.href)) return false;
  const { protocol, pathname } = new URL(url, location.href);
  if (protocol === 'tel:') {
    notify(`拨号：${pathname}`);
    return true;
  }
  if (!protocol.startsWith('http')) return false;
  const page = window.open(url, '_blank');
  if (page) page.opener = null;
  return Boolean(page);
};
