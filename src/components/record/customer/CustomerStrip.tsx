/*
 * Draws a strip with the photo, name and status of a customer, the date of entrustment and an
 * arrow. It works from loose fields and needs no whole customer record; the name is read out of
 * JSON text, and a dash stands for a missing name or date.
 */
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { StyleSheet, View } from 'react-native';
import type { ContactBase } from '@/api/record/customer/customer';
import { readJson } from '@/api/value/readJson';
import type { ImageSource } from '@/api/value/toUri';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { Avatar } from '@/components/ui/tag/Avatar';
import { colors } from '@/components/ui/theme';

interface CustomerStripProps {
  /** JSON text of a `ContactBase`. */
  contactsBase?: string;
  /**
   * Goes to `Avatar` as it is. Unlike the customer card, the strip doesn't fall back to the
   * picture inside `contactsBase`.
   */
  photo?: string | ImageSource;
  status?: string;
  /**
   * Cut to its first ten characters, so it has to begin with the full date: '2025-06-01 09:30:00'
   * reads '2025-06-01'.
   */
  entrustDate?: string;
  /**
   * Without it the strip is disabled, though the arrow stays.
   */
  onPress?(): void;
}

/** The customer whom a phone number belongs to. */
export const CustomerStrip = ({ contactsBase, photo, status, entrustDate, onPress }: CustomerStripProps) => (
  <Touch style={styles.strip} disabled={!onPress} onPress={onPress}>
    <View style={styles.facts}>
      <View style={styles.customer}>
        <Txt size={12} color="c6">
          所属客户：
        </Txt>
        <Avatar size={20} photo={photo} />
        <Txt size={12} bold numberOfLines={1} style={styles.name}>
          {readJson<ContactBase>(contactsBase).name || '—'}
        </Txt>
        <Txt size={12} color="success">
          {status}
        </Txt>
      </View>
      <Txt size={12} color="c9">
        委托：{entrustDate?.slice(0, 10) || '—'}
      </Txt>
    </View>
    <ChevronRight size={14} color={colors.c9} />
  </Touch>
);

/**
 * `maxWidth` on `customer` and `flexShrink` on `name` belong together: the customer can't outgrow
 * the line, and within it the name is what gets cut.
 */
const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    minHeight: 34,
    paddingHorizontal: 8,
    paddingVertical: 4,
    borderRadius: 6,
    backgroundColor: colors.bg3,
  },
  // The date goes under a customer who needs the whole line.
  facts: {
    flex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 4,
  },
  customer: { maxWidth: '100%', flexDirection: 'row', alignItems: 'center', gap: 4 },
  name: { flexShrink: 1 },
});
