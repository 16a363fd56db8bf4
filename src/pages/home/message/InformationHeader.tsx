/*
 * Draws the two tabs with their unread counts, and below them a strip of chips for the kinds
 * within the open pane. Pane and filter belong to the parent: a press only calls `choosePane` or
 * `chooseFilter`, and the new props then change what is marked. The unread counts come from the
 * app's store.
 */
import type { LucideIcon } from 'lucide-react-native';
import { StyleSheet, View } from 'react-native';
import { msg } from '@/components/record/noticeTypes';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { TabTouch } from '@/components/ui/tab/TabTouch';
import { CountBadge } from '@/components/ui/tag/CountBadge';
import { colors, spacings } from '@/components/ui/theme';
import { useAppInfo } from '@/store/useAppInfo';
import { noticeGroups } from './noticeGroups';

export type Pane = 'msg' | 'notis';

interface InformationHeaderProps {
  pane: Pane;
  /** The chosen filter: a kind of chat partner, or a group of notices. */
  filter: string;
  choosePane(pane: Pane): void;
  /**
   * Gets the key of the chip as a string. The same conversion is used to find the active chip, so
   * a numeric key 3 matches the filter "3".
   */
  chooseFilter(filter: string): void;
  /** Buttons at the right end. */
  right: React.ReactNode;
}

/** Switches between chats and notices, and between their kinds. */
export function InformationHeader({ pane, filter, choosePane, chooseFilter, right }: InformationHeaderProps) {
  // The defaults stand in for counts that the store doesn't have yet, so that the badges and
  // `noticeGroups` get usable values.
  const { unReadMsgCount = 0, unReadNoticeCount = 0, unReadNoticeCountDetail = {} } = useAppInfo();
  const tabs: { key: Pane; label: string; count: number }[] = [
    { key: 'msg', label: '消息', count: unReadMsgCount },
    { key: 'notis', label: '通知', count: unReadNoticeCount },
  ];
  // Chats are counted only as a whole, on their tab. Their kinds get a count of 0, which gives
  // both sorts of chips the same shape.
  const chips = pane === 'msg' ? msg.map((kind) => ({ ...kind, count: 0 })) : noticeGroups(unReadNoticeCountDetail);
  // The pane is the key of the strip, so switching mounts a new one that starts at its left end
  // rather than where the other was scrolled to.
  return (
    <View>
      <View style={styles.bar}>
        <View style={styles.tabs} accessibilityRole="tablist">
          {tabs.map(({ key, label, count }) => {
            // Decides size, weight, colour and the line under the label. That line is placed
            // absolutely, 6 below the label, so it doesn't change the label's height.
            const active = key === pane;
            return (
              <TabTouch key={key} active={active} style={styles.tab} onPress={() => choosePane(key)}>
                <View>
                  <Txt size={active ? 18 : 16} bold={active} color={active ? 'c3' : 'c6'}>
                    {label}
                  </Txt>
                  {active && <View style={styles.mark} />}
                </View>
                <CountBadge whole small count={count} />
              </TabTouch>
            );
          })}
        </View>
        {right}
      </View>
      <ScrollView
        key={pane}
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.chips}
        style={styles.scroller}
      >
        {chips.map(({ key, label, icon, count }) => (
          <Chip
            key={key}
            icon={icon}
            label={label}
            count={count}
            active={filter === String(key)}
            onPress={() => chooseFilter(String(key))}
          />
        ))}
      </ScrollView>
    </View>
  );
}

interface ChipProps {
  icon: LucideIcon;
  label: string;
  count: number;
  /**
   * An active chip is filled and also disabled, so pressing it again doesn't choose the same
   * filter twice.
   */
  active: boolean;
  onPress(): void;
}

/**
 * `icon` is renamed because JSX treats a lower-case name as a built-in element.
 */
const Chip = ({ icon: Icon, label, count, active, onPress }: ChipProps) => (
  <Touch aria-selected={active} disabled={active} onPress={onPress} style={styles.chip}>
    <View style={[styles.icon, active && styles.activeIcon]}>
      <Icon size={20} color={active ? colors.cf : colors.c9} />
      <CountBadge small count={count} style={styles.badge} />
    </View>
    <Txt size={12} numberOfLines={1} color={active ? 'primary' : 'c6'}>
      {label}
    </Txt>
  </Touch>
);

/**
 * `flexGrow: 0` overrides the growth that React Native gives a scroll view, so the strip stays as
 * high as its chips. The badge starts at 28 of the icon's 40, overlapping its corner and growing
 * to the right.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', height: 48, paddingHorizontal: spacings.page },
  tabs: { flex: 1, flexDirection: 'row', gap: 20 },
  tab: { flexDirection: 'row', alignItems: 'center', gap: 4, height: 48 },
  mark: {
    position: 'absolute',
    bottom: -6,
    alignSelf: 'center',
    width: 16,
    height: 3,
    borderRadius: 2,
    backgroundColor: colors.primary,
  },
  scroller: { flexGrow: 0 },
  chips: { gap: 4, paddingHorizontal: 8, paddingTop: 8, paddingBottom: 12 },
  chip: { alignItems: 'center', gap: 6, minWidth: 64 },
  icon: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    backgroundColor: colors.cf,
  },
  activeIcon: { backgroundColor: colors.primary },
  badge: { position: 'absolute', top: -5, left: 28 },
});
