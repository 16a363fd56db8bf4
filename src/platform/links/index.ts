import { Linking } from 'react-native';
import type { OpenLink } from './types';

/** Opens the address without asking first: the system tells only about the kinds of address that the build lists. */
export const openLink: OpenLink = (url) =>
  Linking.openURL(url).then(
    () => true,
    () => false,
  );
