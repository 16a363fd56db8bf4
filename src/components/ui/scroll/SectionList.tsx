import { SectionList as Native, type SectionListProps } from 'react-native';

/** It takes taps as our `ScrollView` does. */
export const SectionList = <Item, Section>(props: SectionListProps<Item, Section>) => (
  <Native keyboardShouldPersistTaps="handled" scrollsToTop={!props.horizontal} {...props} />
);
