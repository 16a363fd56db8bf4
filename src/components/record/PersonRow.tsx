import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { ImageSource } from '@/api/value/toUri';
import { Txt } from '@/components/ui/Txt';
import { Avatar } from '@/components/ui/tag/Avatar';

interface PersonRowProps {
  photo?: string | ImageSource | null;
  /** Tells who is drawn where there is no photo. */
  sex?: string;
  name?: string;
  bold?: boolean;
  /** Marks beside the name. */
  beside?: ReactNode;
  /** Under the name, small. */
  note?: ReactNode;
  /** At the far end. */
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** Somebody by picture and name, with where they work or what else there is to tell. */
export const PersonRow = ({ name, bold, beside, note, children, style, ...face }: PersonRowProps) => (
  <View style={[styles.person, style]}>
    <Avatar size={40} {...face} />
    <View style={styles.texts}>
      <View style={styles.name}>
        <Txt bold={bold} numberOfLines={1} style={styles.shrink}>
          {name || '—'}
        </Txt>
        {beside}
      </View>
      {Boolean(note) && (
        <Txt size={12} color="c9" numberOfLines={2}>
          {note}
        </Txt>
      )}
    </View>
    {children}
  </View>
);

const styles = StyleSheet.create({
  person: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  texts: { flex: 1, gap: 4 },
  /** On a narrow phone a mark goes under a long name rather than cutting it. */
  name: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 6, rowGap: 4 },
  shrink: { flexShrink: 1 },
});
