/*
 * Shows one month per page in a horizontal list, or two wheels for the year and month in its
 * place. Both work on the same number, the count of months since January of the first year, so
 * switching between them keeps the month. Scrolling is what changes that number while the pages
 * show: the arrows merely scroll the list, and its scroll events then report the new page. What a
 * day looks like is left to the caller's `renderDay`.
 */
import dayjs from 'dayjs';
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import ChevronLeft from 'lucide-react-native/icons/chevron-left';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import ChevronUp from 'lucide-react-native/icons/chevron-up';
import { type ReactNode, useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useKeptState } from '@/components/ui/dialog/useKeptState';
import { FlatList } from '@/components/ui/scroll/FlatList';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors, spacings } from '@/components/ui/theme';
import { Wheel } from '../Wheel';
import { WheelRow } from '../WheelRow';
import { type Day, Month, monthHeight } from './Month';

interface CalendarProps {
  /** A day of the month that shows first. */
  startAt: string;
  renderDay(day: Day): ReactNode;
}

/** Early enough for the founding day of an old firm. */
const firstYear = 1900;
const yearsAhead = 20;

/** Months side by side, one to a page; a tap on the month's name leads to any other. */
export function Calendar({ startAt, renderDay }: CalendarProps) {
  // A page is as wide as the window, so every offset in the list is a multiple of this.
  const { width } = useWindowDimensions();
  const pages = useRef<FlatList<number>>(null);
  // Built once, so the range stays the same while the calendar is mounted. In 2026 it has 12 *
  // (2026 + 20 - 1900) = 1752 months, up to December 2045.
  const [months] = useState(() => Array.from({ length: 12 * (dayjs().year() + yearsAhead - firstYear) }, (_, i) => i));
  // March 2026 is 12 * 126 + 2 = 1514, as dayjs counts months from 0. A day outside the range
  // starts at the nearest end, because the list needs an index that exists.
  const [shown, setShown] = useKeptState('month shown', () => {
    const start = dayjs(startAt);
    return Math.max(0, Math.min(months.length - 1, 12 * (start.year() - firstYear) + start.month()));
  });
  // The list is unmounted while the wheels show. When it comes back, it starts at `shown`, which
  // is how a month chosen on the wheels gets to the pages.
  const [choosing, setChoosing] = useKeptState('choosing month', false);

  // Leaves `shown` alone; the scroll events update it as the page moves. From month 1514 at a
  // width of 400, one step forward scrolls to 1515 * 400 = 606000.
  const turn = (by: number) => pages.current?.scrollToOffset({ offset: (shown + by) * width });
  return (
    <View style={styles.calendar}>
      <View style={styles.header}>
        {!choosing && (
          <Touch repeats onPress={() => turn(-1)} style={styles.arrow} accessibilityLabel="上个月">
            <ChevronLeft size={20} color={colors.c6} />
          </Touch>
        )}
        <Touch
          style={styles.month}
          accessibilityLabel="选择年月"
          accessibilityState={{ expanded: choosing }}
          onPress={() => setChoosing(!choosing)}
        >
          <Txt size={16} color={choosing ? 'primary' : 'c3'}>
            {monthAt(shown).format('YYYY年M月')}
          </Txt>
          {choosing ? <ChevronUp size={14} color={colors.primary} /> : <ChevronDown size={14} color={colors.caf} />}
        </Touch>
        {!choosing && (
          <Touch repeats onPress={() => turn(1)} style={styles.arrow} accessibilityLabel="下个月">
            <ChevronRight size={20} color={colors.c6} />
          </Touch>
        )}
      </View>
      {choosing ? (
        <MonthWheels count={months.length} at={shown} onChange={setShown} />
      ) : (
        // The last weeks are scrolled to where the screen is shared with another app.
        <ScrollView>
          <FlatList
            // In a window that has become wider or narrower, the same place belongs to another decade.
            key={width}
            ref={pages}
            horizontal
            pagingEnabled
            data={months}
            keyExtractor={String}
            initialScrollIndex={shown}
            getItemLayout={(_, index) => ({ length: width, offset: width * index, index })}
            initialNumToRender={1}
            maxToRenderPerBatch={2}
            windowSize={3}
            showsHorizontalScrollIndicator={false}
            scrollEventThrottle={32}
            onScroll={({ nativeEvent }) => {
              // Rounding changes the month in the header once half of the next page is in view: at
              // a width of 400, month 1514 begins at 605600 and 605800 already counts as 1515.
              const page = Math.round(nativeEvent.contentOffset.x / width);
              // While an iPhone bounces at either end, it reports pages that don't exist.
              if (page >= 0 && page < months.length) setShown(page);
            }}
            renderItem={({ item }) => (
              <View style={[styles.page, { width }]}>
                <Month month={monthAt(item).format('YYYY-MM')} renderDay={renderDay} />
              </View>
            )}
          />
        </ScrollView>
      )}
    </View>
  );
}

/** Months are counted from January of the first year. */
const monthAt = (at: number) => dayjs(new Date(firstYear, at));

interface MonthWheelsProps {
  /**
   * A multiple of 12, so that it divides into whole years.
   */
  count: number;
  at: number;
  /**
   * Takes a function of the newest month instead of a number, so that two wheels turning at once
   * don't undo each other's change.
   */
  onChange(change: (newest: number) => number): void;
}

/**
 * Splits the month count into a year and a month and joins them again: 1514 is year 126, shown as
 * 2026, and month 2, shown as 3月. Turning the year to 127 gives 12 * 127 + 2 = 1526, March 2027;
 * turning the month to 0 instead gives 1514 - 2 + 0 = 1512, January 2026.
 */
const MonthWheels = ({ count, at, onChange }: MonthWheelsProps) => (
  <View style={styles.wheels}>
    <WheelRow>
      <Wheel
        items={Array.from({ length: count / 12 }, (_, i) => `${firstYear + i}年`)}
        at={Math.floor(at / 12)}
        onChange={(year) => onChange((newest) => 12 * year + (newest % 12))}
      />
      <Wheel
        items={Array.from({ length: 12 }, (_, i) => `${i + 1}月`)}
        at={at % 12}
        onChange={(month) => onChange((newest) => newest - (newest % 12) + month)}
      />
    </WheelRow>
  </View>
);

/**
 * The calendar may shrink below its content's height, which is what gives the vertical scroll view
 * around the pages something to scroll.
 */
const styles = StyleSheet.create({
  calendar: { flexShrink: 1 },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 12 },
  arrow: { padding: 8 },
  month: { flexDirection: 'row', alignItems: 'center', gap: 4, minHeight: 36, paddingHorizontal: 4 },
  page: { paddingHorizontal: spacings.page },
  /** As high as a month. */
  wheels: { height: monthHeight, justifyContent: 'center' },
});
