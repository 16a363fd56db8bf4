import type { Ref } from 'react';
import { type FlatListProps, FlatList as Native } from 'react-native';

export type FlatList<Item> = Native<Item>;

/** It takes taps as our `ScrollView` does. */
export const FlatList = <Item,>(props: FlatListProps<Item> & { ref?: Ref<Native<Item>> }) => (
  <Native keyboardShouldPersistTaps="handled" scrollsToTop={!props.horizontal} {...props} />
);
