/*
 * Draws one bordered card in two rows: a small line about an employee with a follow-up time, and
 * below it a large picture with a name, a date and tags. The one picture in info.avatar is used at
 * both sizes, 12 and 40; the texts and tags are literals, so two cards differ by their picture
 * alone.
 */
import Clock from 'lucide-react-native/icons/clock';
import Users from 'lucide-react-native/icons/users';
import { StyleSheet, View } from 'react-native';
import { Txt } from '@/components/ui/Txt';
import { Avatar } from '@/components/ui/tag/Avatar';
import { TagList } from '@/components/ui/tag/TagList';
import { colors, radii } from '@/components/ui/theme';

/** A record that may be of the same person. Nothing but the picture is real yet. */
export function DuplicateCustomerCard({ info }: { info: { avatar?: string } }) {
  return (
    <View style={styles.card}>
      <View style={styles.row}>
        <Avatar size={12} photo={info.avatar} />
        <Txt size={10} color="c6" style={styles.grow}>
          园区一店 林晓雯
        </Txt>
        <Clock size={10} color={colors.c9} />
        <Txt size={10} color="c9">
          跟进时间：21天前
        </Txt>
      </View>
      <View style={styles.row}>
        <Avatar size={40} photo={info.avatar} />
        <View style={styles.texts}>
          <View style={styles.row}>
            <Txt bold>王先生/王女士</Txt>
            <Users size={12} color={colors.primary} />
            <Txt size={10} color="c9" style={styles.date}>
              委托:2012-02-12
            </Txt>
          </View>
          <TagList small tags={['私客', '接通15次', '求购', 'AI拨打']} />
        </View>
      </View>
    </View>
  );
}

/**
 * grow takes the spare width and so moves the clock and the time to the right edge; date gets
 * there by its auto margin, which needs the width that texts claims with flex.
 */
const styles = StyleSheet.create({
  card: { gap: 8, padding: 10, borderWidth: 1, borderColor: colors.ce, borderRadius: radii.card },
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  grow: { flex: 1 },
  texts: { flex: 1, gap: 6 },
  date: { marginLeft: 'auto' },
});
