import type { Ref } from 'react';
import { ScrollView as Native, type ScrollViewProps } from 'react-native';

export type ScrollView = Native;

/**
 * With the keyboard open, a scroll area of React Native keeps the first tap for itself, also from the buttons of a dialog
 * that is written in it, and only closes the keyboard. In ours the tap does what it is for; one on empty room closes it.
 */
export const ScrollView = (props: ScrollViewProps & { ref?: Ref<Native> }) => (
  <Native keyboardShouldPersistTaps="handled" {...props} />
);
