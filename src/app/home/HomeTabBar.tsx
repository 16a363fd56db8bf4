/*
 * Draws the bottom tabs from `homeTabs` and turns a press into a navigation action. The
 * navigator's state tells by index which tab is selected, so the order here has to match that of
 * its screens; Home builds those from the same list. Each button looks up its own permission, and
 * the message tab adds a badge with the unread counts from the store.
 */
import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { StackActions, TabActions } from '@react-navigation/native';
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { FootBar } from '@/components/ui/screen/FootBar';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { CountBadge } from '@/components/ui/tag/CountBadge';
import { colors } from '@/components/ui/theme';
import { usePermission } from '@/store/rights';
import { useAppInfo } from '@/store/useAppInfo';
import { HomeTabIcon } from './HomeTabIcon';
import { type HomeTab, homeTabs } from './homeTabs';

export function HomeTabBar({ state, navigation }: BottomTabBarProps) {
  const open = ({ path }: HomeTab) => {
    // Pushes a screen over the tabs instead of selecting one, so the tab selected before is still
    // selected on the way back.
    if (path === 'Marketing') navigation.dispatch(StackActions.push('Marketing', { screen: 'Report' }));
    else navigation.dispatch(TabActions.jumpTo(path));
  };
  return (
    <FootBar flat style={styles.bar} accessibilityRole="tablist">
      {homeTabs.map((tab, index) => (
        <TabButton key={tab.path} tab={tab} selected={state.index === index} onPress={() => open(tab)} />
      ))}
    </FootBar>
  );
}

/**
 * The dialing tab has a raised tile that looks the same whether selected or not, so its title
 * alone shows the selection. The others leave that to `HomeTabIcon` as well.
 */
function TabButton({ tab, selected, onPress }: { tab: HomeTab; selected: boolean; onPress(): void }) {
  const { path, title, defaultIcon: Icon, activeImg, menuId } = tab;
  // Called even without a `menuId`, as hooks must run in the same order at each render; the next
  // line then ignores the answer.
  const allowed = usePermission(menuId ?? '');
  const disabled = Boolean(menuId) && !allowed;
  const titleColor = selected ? 'c3' : 'c9';
  return (
    <Touch
      accessibilityRole="tab"
      accessibilityState={{ selected, disabled }}
      disabled={disabled}
      pressedOpacity={1}
      onPress={onPress}
      style={styles.tab}
    >
      {path === 'Dialing' ? (
        <View style={styles.raisedPlace}>
          <LinearGradient
            colors={[colors.primary, colors.bg2]}
            start={{ x: 0, y: 0 }}
            end={{ x: 1, y: 1 }}
            style={styles.raised}
          >
            <Icon size={26} color={colors.cf} />
          </LinearGradient>
        </View>
      ) : (
        <View>
          <HomeTabIcon Icon={Icon} selected={selected} disabled={disabled} Img={activeImg} />
          {path === 'Information' && <UnreadBadge />}
        </View>
      )}
      <Txt size={10} color={disabled ? 'cc' : titleColor}>
        {title}
      </Txt>
    </Touch>
  );
}

function UnreadBadge() {
  // A missing count adds nothing: 3 notices and no message count give 3.
  const count = useAppInfo(({ unReadNoticeCount, unReadMsgCount }) => (unReadNoticeCount ?? 0) + (unReadMsgCount ?? 0));
  return <CountBadge small count={count} style={styles.badge} />;
}

/**
 * The raised tile takes 46 + 3 = 49 in a place 22 high. Aligned to the end, it overflows upwards
 * by 27 and leaves the title where it is.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: 'row' },
  tab: { flex: 1, height: 49, alignItems: 'center', justifyContent: 'center', gap: 4, backgroundColor: colors.cf },
  // As high as an icon, so that the title stands in line with the others.
  raisedPlace: { height: 22, justifyContent: 'flex-end' },
  // Stands 23 above the bar.
  raised: { marginBottom: 3, width: 67, height: 46, alignItems: 'center', justifyContent: 'center', borderRadius: 16 },
  badge: { position: 'absolute', top: -4, left: 14 },
});
