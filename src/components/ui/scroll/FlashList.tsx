import { type FlashListProps, type FlashListRef, FlashList as Native } from '@shopify/flash-list';
import type { Ref } from 'react';
import { Platform } from 'react-native';

/**
 * It takes taps as our `ScrollView` does. An iPhone's keyboard has no key that closes it, and would stay open over the
 * results of a search.
 */
export const FlashList = <Item,>(props: FlashListProps<Item> & { ref?: Ref<FlashListRef<Item>> }) => (
  <Native
    keyboardShouldPersistTaps="handled"
    keyboardDismissMode={Platform.OS === 'ios' ? 'on-drag' : 'none'}
    scrollsToTop={!props.horizontal}
    {...props}
  />
);
