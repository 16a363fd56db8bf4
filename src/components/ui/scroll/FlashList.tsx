import { type FlashListProps, type FlashListRef, FlashList as Native } from '@shopify/flash-list';
import type { Ref } from 'react';

/** It takes taps as our `ScrollView` does. */
export const FlashList = <Item,>(props: FlashListProps<Item> & { ref?: Ref<FlashListRef<Item>> }) => (
  <Native keyboardShouldPersistTaps="handled" {...props} />
);
