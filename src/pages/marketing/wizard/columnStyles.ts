import { StyleSheet } from 'react-native';

/** Shared styles for the columns of keywords and of creatives. */
export const columnStyles = StyleSheet.create({
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
    height: 40,
    paddingHorizontal: 10,
  },
  list: { paddingHorizontal: 8 },
  card: { gap: 8, marginBottom: 8 },
  foot: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  actions: { flexDirection: 'row', gap: 20 },
});
