/*
 * Draws a one-line strip with the avatar, name, status and entrust date of a customer. The name is
 * read out of JSON text on each render, and a missing name or date becomes a dash. The strip can
 * be pressed only if it is given onPress.
 */
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { StyleSheet } from 'react-native';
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
   * Passed on to the avatar together with owner; the two should change together when a row is used
   * for another record.
   */
  photo?: string | ImageSource;
  /**
   * Left undefined, it takes no room in the strip.
   */
  status?: string;
  /**
   * Cut to its first ten characters, so a time after the date isn't shown.
   */
  entrustDate?: string;
  /** The id of the row's record: a list row that is used again then drops the previous photo. */
  owner?: string;
  /**
   * Without it the strip is disabled but looks the same, arrow included.
   */
  onPress?(): void;
}

/** The customer whom a phone number belongs to. */
export const CustomerStrip = ({ contactsBase, photo, status, entrustDate, owner, onPress }: CustomerStripProps) => (
  <Touch style={styles.strip} disabled={!onPress} onPress={onPress}>
    <Txt size={12} color="c6" style={styles.whole}>
      所属客户：
    </Txt>
    <Avatar size={20} photo={photo} owner={owner} />
    <Txt size={12} bold numberOfLines={1} style={styles.name}>
      {readJson<ContactBase>(contactsBase).name || '—'}
    </Txt>
    {status && (
      <Txt size={12} color="success" numberOfLines={1} style={styles.name}>
        {status}
      </Txt>
    )}
    <Txt size={12} color="c9" style={styles.date}>
      委托：{entrustDate?.slice(0, 10) || '—'}
    </Txt>
    <ChevronRight size={14} color={colors.c9} />
  </Touch>
);

/**
 * In a narrow strip the name and the status give way, each cut to one line, while the caption and
 * the date keep their width. The date also grows, which pushes its text against the arrow at the
 * right edge.
 */
const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    height: 34,
    paddingHorizontal: 8,
    borderRadius: 6,
    backgroundColor: colors.bg3,
  },
  name: { flexShrink: 1 },
  whole: { flexShrink: 0 },
  date: { flexGrow: 1, flexShrink: 0, textAlign: 'right' },
});
