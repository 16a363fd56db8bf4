/*
 * Shows a one-line notice that opens and closes a list of customer cards when its head is touched.
 * The expanded flag decides three things together: the direction of the arrow, whether the moving
 * picture is shown, and whether the cards are drawn. The cards come from a fixed list and use
 * nothing of their entry but the picture.
 */
import { Image } from 'expo-image';
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import ChevronUp from 'lucide-react-native/icons/chevron-up';
import Clock from 'lucide-react-native/icons/clock';
import Users from 'lucide-react-native/icons/users';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { Avatar } from '@/components/ui/tag/Avatar';
import { TagList } from '@/components/ui/tag/TagList';
import { colors, radii } from '@/components/ui/theme';

/**
 * The ids serve as React keys. The head's text names 2 customers as a literal, so it has to be
 * changed along with the length of this list.
 */
const examples: { id: number; avatar?: string }[] = [{ id: 1 }, { id: 2 }];

/** Tells of customers who may be the same person. No screen shows it until the backend looks for them. */
export function DuplicateCustomerNotice() {
  // Starts closed and is lost when the notice unmounts; accessibilityState passes the same flag to
  // screen readers.
  const [expanded, setExpanded] = useState(false);
  // The component itself is chosen, not an element. The capital letter is needed for JSX to treat
  // Arrow as a component rather than a tag name.
  const Arrow = expanded ? ChevronUp : ChevronDown;
  return (
    <View style={styles.notice}>
      <Touch accessibilityState={{ expanded }} style={styles.head} onPress={() => setExpanded(!expanded)}>
        <Txt size={12} color="c9">
          示例：该客户与2个客户存在重复！
        </Txt>
        {!expanded && <Image source={require('@/asset/img/state/loading.webp')} style={styles.moving} />}
        <View style={styles.arrow}>
          <Arrow size={8} color={colors.c9} />
        </View>
      </Touch>
      {expanded && examples.map((info) => <DuplicateCustomerCard key={info.id} info={info} />)}
    </View>
  );
}

/** A customer who may be the same person. Only the picture is real yet. */
function DuplicateCustomerCard({ info }: { info: { avatar?: string } }) {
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
 * The fixed height of 24 keeps the head from changing size when the picture, 20 high, goes away on
 * opening.
 */
const styles = StyleSheet.create({
  notice: { gap: 10 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 6, height: 24 },
  moving: { width: 20, height: 20 },
  arrow: { marginLeft: 'auto' },
  card: { gap: 8, padding: 10, borderWidth: 1, borderColor: colors.ce, borderRadius: radii.card },
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  grow: { flex: 1 },
  texts: { flex: 1, gap: 6 },
  date: { marginLeft: 'auto' },
});
