/*
 * Draws one row about a known customer: the picture, the name with sex and kind of customer, the
 * time since the last follow-up, and the tags. Callers choose the tags, for which `callsTag`
 * provides one, and may leave gaps in them that are dropped here.
 */
import { StyleSheet, View } from 'react-native';
import { type ContactBase, customerAttributes } from '@/api/record/customer/customer';
import type { FootprintVisitor } from '@/api/record/follow/footprint';
import { readJson } from '@/api/value/readJson';
import { AttributeBadge } from '@/components/record/customer/CustomerBadges';
import { SexMark } from '@/components/record/SexMark';
import { FitTxt } from '@/components/ui/FitTxt';
import { Txt } from '@/components/ui/Txt';
import { Avatar } from '@/components/ui/tag/Avatar';
import { TagList } from '@/components/ui/tag/TagList';
import { useTimeAgo } from '@/components/ui/time/useTimeAgo';

interface VisitorProps {
  visitor?: FootprintVisitor;
  photo?: string;
  /** The diameter of the picture. */
  size: number;
  /**
   * False, undefined and empty entries are allowed, so callers can write conditions inline;
   * `flatMap` removes them before the tags are shown.
   */
  tags: readonly (string | false | undefined)[];
  /** Shown when there are no tags. */
  noTags?: string;
}

/**
 * Gives false when the number is missing, zero or not numeric, so '3' becomes 接通3次 and '0' gives
 * no tag. The default lets callers pass an undefined visitor.
 */
export const callsTag = ({ callNum }: FootprintVisitor = {}) => Boolean(Number(callNum)) && `接通${callNum}次`;

/** A visitor whom the firm knows as a customer. */
export function Visitor({ visitor = {}, photo, size, tags, noTags }: VisitorProps) {
  // The name and sex sit inside a JSON text in the record, not in fields of their own.
  const { name, sex } = readJson<ContactBase>(visitor.contactsBase);
  const followed = useTimeAgo(visitor.followDate);
  return (
    <View style={styles.row}>
      <Avatar size={size} photo={photo} sex={sex} />
      <View style={styles.text}>
        <View style={styles.line}>
          <Txt numberOfLines={1} style={styles.name}>
            {name || '—'}
          </Txt>
          <SexMark sex={sex} size={12} />
          <AttributeBadge isPrivate={Number(visitor.attributeId) === customerAttributes.private} />
          <FitTxt size={12} color="c9" style={styles.followed}>
            跟进：{followed}
          </FitTxt>
        </View>
        <TagList small tint text={noTags} tags={tags.flatMap((tag) => tag || [])} />
      </View>
    </View>
  );
}

/**
 * The name is cut at a width of 120, so that a long one can't push the marks and the follow-up
 * time out of the line.
 */
const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row', gap: 8 },
  text: { flex: 1, gap: 6 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 4, minHeight: 20 },
  name: { maxWidth: 120 },
  followed: { flex: 1, textAlign: 'right' },
});
