import { Linking } from 'react-native';
import { encodedUrl } from '../encodedUrl';
import type { OpenLink } from './types';

/** Opens the address without asking first: the system tells only about the kinds of address that the build lists. */
export const openLink: OpenLink = async (url) => {
  try {
    await Linking.openURL(encodedUrl(url));
    return true;
  } catch {
    // iPhones refuse too when the user cancels a call: then there is something that would have dialled.
    return url.startsWith('tel:') && Linking.canOpenURL(url).catch(() => false);
  }
};
