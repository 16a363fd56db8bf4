/*
 * Shows a row of sites with their footprint counts and reports taps to the parent, which owns both
 * the chosen site and the grouping. Nothing is stored here: the order, the highlighted site and
 * the icon of the view switch are derived from the props on each render. The captions and the
 * switch appear only when `angleView` is given.
 */
import Clock from 'lucide-react-native/icons/clock';
import Users from 'lucide-react-native/icons/users';
import { StyleSheet, View } from 'react-native';
import { type FootprintCounts, type FootprintView, footprintViews } from '@/api/record/follow/footprint';
import { notYet } from '@/components/ui/notYet';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors, spacings } from '@/components/ui/theme';
import { trackPlatforms } from './trackPlatforms';

interface TrackPlatformBarProps {
  /** Missing when they couldn't be loaded. */
  counts?: FootprintCounts;
  /** Code of the chosen site; empty for all. */
  activeKey?: string;
  /**
   * Called with the code of the tapped site, or with an empty string when the tapped site was
   * already the chosen one.
   */
  changeActive(key: string): void;
  /** What the list of all customers is grouped by; missing for a single customer. */
  angleView?: FootprintView;
  /**
   * Called with the other one of the two views, never with the current one.
   */
  changeView(view: FootprintView): void;
}

/** The sites with their numbers of footprints, the busiest first; a tap narrows the list to one. */
export function TrackPlatformBar({ counts, activeKey, changeActive, angleView, changeView }: TrackPlatformBarProps) {
  // In `trackPlatforms`, `count` is the name of a field in `counts`; here it is replaced by that
  // field's number. Because `map` makes a new array, sorting leaves the shared list untouched.
  // Counts of 3, 0 and 7 end up as 7, 3, 0. Equal counts keep their order from `trackPlatforms`,
  // so without any counts the sites stand in that order.
  const platforms = trackPlatforms
    .map(({ count, ...platform }) => ({ ...platform, count: counts?.[count] || 0 }))
    .sort((a, b) => b.count - a.count);
  // Also false when `angleView` is missing, which has no effect, since the switch that uses it
  // isn't rendered then.
  const isByTime = angleView === footprintViews.byTime;
  const ViewIcon = isByTime ? Clock : Users;
  const toggleView = () => changeView(isByTime ? footprintViews.byCustomer : footprintViews.byTime);
  return (
    <View style={styles.bar}>
      {angleView && (
        <View style={styles.captions}>
          {['筛选', '公司', '区域', '时间', '排序'].map((caption) => (
            <Touch key={caption} hitSlop={10} onPress={notYet}>
              <Txt color="c6">{caption}</Txt>
            </Touch>
          ))}
        </View>
      )}
      <View style={styles.hint}>
        <Txt size={12} color="c9" numberOfLines={1} style={styles.hintText}>
          点击下方端口可对数据进行筛选
        </Txt>
        {angleView && (
          <Touch style={styles.view} hitSlop={8} onPress={toggleView}>
            <ViewIcon size={14} color={colors.primary} />
            <Txt size={12} color="primary">
              {isByTime ? '时间视角' : '客户视角'}
            </Txt>
          </Touch>
        )}
      </View>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.platforms}>
        {platforms.map(({ key, label, count }) => {
          // Tapping the active site clears the filter, so no separate button for all sites is
          // needed. The number is a dash while `counts` is missing, which tells a failed load
          // apart from a real 0.
          const isActive = key === activeKey;
          return (
            <Touch
              key={key}
              style={styles.platform}
              accessibilityState={{ selected: isActive }}
              onPress={() => changeActive(isActive ? '' : key)}
            >
              <Txt size={18} bold color={isActive ? 'primary' : 'c3'}>
                {counts ? count : '—'}
              </Txt>
              <Txt size={12} color={isActive ? 'primary' : 'c9'} style={[styles.label, isActive && styles.active]}>
                {label}
              </Txt>
            </Touch>
          );
        })}
      </ScrollView>
    </View>
  );
}

/**
 * A radius of 10 is half the line height of 20, which gives the active label round ends. The
 * overflow has to be hidden for the background of a text to follow that radius on iOS.
 */
const styles = StyleSheet.create({
  bar: { borderBottomWidth: 1, borderColor: colors.cf6 },
  captions: { height: 40, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-around' },
  hint: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: spacings.page, paddingTop: 4 },
  hintText: { flex: 1 },
  view: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  platforms: { paddingHorizontal: 8, paddingVertical: 10 },
  platform: { minWidth: 53, alignItems: 'center', gap: 4, paddingHorizontal: 4 },
  label: { paddingHorizontal: 6, lineHeight: 20, borderRadius: 10, overflow: 'hidden' },
  active: { backgroundColor: colors.bg4 },
});
