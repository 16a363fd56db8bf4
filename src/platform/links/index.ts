import { Linking } from 'react-native';
import type { OpenLink } from './types';

/** Just tried: what can be opened is told only about the kinds of address that a build lists. */
export const openLink: OpenLink = (url) =>
  Linking.openURL(url).then(
    () => true,
    () => false,
  );
