import dayjs from 'dayjs';
import ChevronLeft from 'lucide-react-native/icons/chevron-left';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { type ReactNode, useRef, useState } from 'react';
import { FlatList, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors, spacings } from '@/components/ui/theme';
import { type Day, Month } from './Month';

interface CalendarProps {
  /** A day of the month that shows first. */
  startAt: string;
  renderDay(day: Day): ReactNode;
}

const monthsAround = 240;

/** Months side by side, one to a page. */
export function Calendar({ startAt, renderDay }: CalendarProps) {
  const { width } = useWindowDimensions();
  const pages = useRef<FlatList<string>>(null);
  const [months] = useState(() => {
    const middle = dayjs(startAt).startOf('month');
    return Array.from({ length: 2 * monthsAround + 1 }, (_, i) =>
      middle.add(i - monthsAround, 'month').format('YYYY-MM'),
    );
  });
  const [shown, setShown] = useState(monthsAround);

  const turn = (by: number) => pages.current?.scrollToOffset({ offset: (shown + by) * width });
  return (
    <View>
      <View style={styles.header}>
        <Touch onPress={() => turn(-1)} style={styles.arrow} accessibilityLabel="上个月">
          <ChevronLeft size={20} color={colors.c6} />
        </Touch>
        <Txt size={16}>{dayjs(`${months[shown]}-01`).format('YYYY年M月')}</Txt>
        <Touch onPress={() => turn(1)} style={styles.arrow} accessibilityLabel="下个月">
          <ChevronRight size={20} color={colors.c6} />
        </Touch>
      </View>
      <FlatList
        ref={pages}
        horizontal
        pagingEnabled
        data={months}
        keyExtractor={(month) => month}
        initialScrollIndex={monthsAround}
        getItemLayout={(_, index) => ({ length: width, offset: width * index, index })}
        initialNumToRender={1}
        maxToRenderPerBatch={2}
        windowSize={3}
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={32}
        onScroll={({ nativeEvent }) => {
          const page = Math.round(nativeEvent.contentOffset.x / width);
          if (months[page]) setShown(page);
        }}
        renderItem={({ item }) => (
          <View style={[styles.page, { width }]}>
            <Month month={item} renderDay={renderDay} />
          </View>
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 12 },
  arrow: { padding: 8 },
  page: { paddingHorizontal: spacings.page },
});
