import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import type { ContactBase } from '../../../api/record/customer/customer';
import type { FootprintVisitor } from '../../../api/record/customer/footprint';
import { readJson } from '../../../api/value/readJson';
import { timeAgo } from '../../../api/value/timeAgo';
import { man, toUri, women } from '../../../api/value/toUri';
import { SexMark } from '../../../components/record/SexMark';
import { Txt } from '../../../components/ui/Txt';
import { TagList } from '../../../components/ui/tag/TagList';
import { colors } from '../../../components/ui/theme';

interface VisitorProps {
  visitor?: FootprintVisitor;
  /** Across the picture. */
  size: number;
  tags: readonly (string | false | undefined)[];
  /** In the place of tags. */
  noTags?: string;
}

export const callsTag = ({ callNum }: FootprintVisitor = {}) => Boolean(callNum) && `接通${callNum}次`;

/** The customer whom a visitor turned out to be. */
export function Visitor({ visitor = {}, size, tags, noTags }: VisitorProps) {
  const { name, sex, avatar } = readJson<ContactBase>(visitor.contactsBase);
  const isPrivate = Number(visitor.attributeId) === 1;
  const photo = toUri(avatar || visitor.avatar, 'small', sex === '女' ? women : man);
  return (
    <View style={styles.row}>
      <Image source={photo} style={[styles.photo, { width: size, height: size, borderRadius: size / 2 }]} />
      <View style={styles.text}>
        <View style={styles.line}>
          <Txt numberOfLines={1} style={styles.name}>
            {name || '—'}
          </Txt>
          <SexMark sex={sex} size={12} />
          <View
            accessibilityLabel={isPrivate ? '私客' : '公客'}
            style={[styles.kind, { backgroundColor: isPrivate ? '#FF9248' : colors.primary }]}
          >
            <Txt size={10} color="cf">
              {isPrivate ? '私' : '公'}
            </Txt>
          </View>
          <Txt size={12} color="c9" numberOfLines={1} style={styles.followed}>
            跟进：{visitor.followDate ? timeAgo(visitor.followDate) : '—'}
          </Txt>
        </View>
        <TagList small tint text={noTags} tags={tags.flatMap((tag) => tag || [])} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row', gap: 8 },
  photo: { backgroundColor: colors.bg },
  text: { flex: 1, gap: 6 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 4, minHeight: 20 },
  name: { maxWidth: 120 },
  kind: { width: 16, height: 16, borderRadius: 4, alignItems: 'center', justifyContent: 'center' },
  followed: { flex: 1, textAlign: 'right' },
});
