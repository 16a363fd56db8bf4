import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ImageSource } from '@/api/value/toUri';
import { SexMark } from '@/components/record/SexMark';
import { Txt } from '@/components/ui/Txt';
import { Avatar } from '@/components/ui/tag/Avatar';
import { colors, radii } from '@/components/ui/theme';

interface PersonBoxProps {
  info: { name?: string; gender?: string; photo?: ImageSource | string };
  hiddenSex?: boolean;
  /** What the employee has to do with the record. */
  tag?: string;
  /** Under the name; what is missing goes without. */
  facts: readonly (string | undefined)[];
  /** At the far end. */
  children?: ReactNode;
}

/** An employee who has to do with a record. */
export const PersonBox = ({ info: { name, gender, photo }, hiddenSex, tag, facts, children }: PersonBoxProps) => (
  <View style={styles.person}>
    <Avatar size={40} photo={photo} sex={gender} />
    <View style={styles.texts}>
      <View style={styles.row}>
        <Txt numberOfLines={1} style={styles.shrink}>
          {name || '—'}
        </Txt>
        {!hiddenSex && <SexMark sex={gender} />}
        {tag && (
          <Txt size={10} color="c9" style={styles.tag}>
            {tag}
          </Txt>
        )}
      </View>
      <Txt size={10} color="c9" numberOfLines={1}>
        {facts.filter(Boolean).join(' | ')}
      </Txt>
    </View>
    {children}
  </View>
);

const styles = StyleSheet.create({
  person: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    padding: 10,
    borderWidth: 1,
    borderColor: colors.ce,
    borderRadius: radii.card,
  },
  texts: { flex: 1, gap: 6 },
  /** On a narrow phone a tag goes under a long name rather than cutting it. */
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 4 },
  shrink: { flexShrink: 1 },
  tag: { paddingHorizontal: 6, lineHeight: 16, borderRadius: 4, backgroundColor: colors.bg, overflow: 'hidden' },
});
