/*
 * Turns the entries of `tools` into a menu, one card each and in that order. A tap calls the
 * entry's `open` with the navigation of this screen, or `notYet` where there is none, so a tool
 * comes to life by getting an `open` and needs no change in the component. The screen keeps no
 * state and loads no data.
 */
import type { LucideIcon } from 'lucide-react-native';
import ArrowLeftRight from 'lucide-react-native/icons/arrow-left-right';
import Building2 from 'lucide-react-native/icons/building-2';
import CalendarClock from 'lucide-react-native/icons/calendar-clock';
import History from 'lucide-react-native/icons/history';
import UserSearch from 'lucide-react-native/icons/user-search';
import UsersRound from 'lucide-react-native/icons/users-round';
import { StyleSheet, View } from 'react-native';
import { notYet } from '@/components/ui/notYet';
import { ShadowBox } from '@/components/ui/ShadowBox';
import { Header } from '@/components/ui/screen/Header';
import { Page } from '@/components/ui/screen/Page';
import type { Navigation, ScreenProps } from '@/components/ui/screen/route';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors, radii, spacings } from '@/components/ui/theme';

interface TransferTool {
  /**
   * Also the React key of the card, so two tools must not share a title.
   */
  title: string;
  /**
   * Wraps beside the picture and makes the card taller as needed, as no limit of lines is set.
   */
  tip: string;
  /**
   * The component, not an element. The list renames it to `Icon`, because JSX takes a lower-case
   * name for a built-in tag, and gives it the same size and colour for each tool.
   */
  icon: LucideIcon;
  /** Missing as long as nothing is built behind the tool. */
  open?(navigation: Pick<Navigation, 'push'>): void;
}

/**
 * Cards look alike with or without `open`: nothing dims those that lead nowhere yet, and just the
 * tap tells.
 */
const tools: readonly TransferTool[] = [
  {
    title: '自动转房客源',
    tip: '设定自动转房客源规则，按照设定时间定时启动。',
    icon: CalendarClock,
    // Leads to the list of rules, from which `AddOrUpdateRule` is pushed in turn.
    open: ({ push }) => push('DataTransferAuto'),
  },
  { title: '员工转房源', tip: '手动转换，将人员A的房源转给人员B。', icon: Building2 },
  { title: '员工转客源', tip: '手动转换，将人员A的客源转给人员B。', icon: UsersRound },
  { title: '私公盘转换', tip: '私盘转公盘/公盘转私盘/私客转公客/公客转私客。', icon: ArrowLeftRight },
  { title: '客源查重', tip: '根据客户联系电话查找相同电话号码的客户。', icon: UserSearch },
  { title: '客源转换记录', tip: '私客转公客/客源转状态的记录列表。', icon: History },
];

/** The tools to hand houses and customers over to other employees. */
export const DataTransfer = ({ navigation }: ScreenProps<'DataTransfer'>) => (
  <Page backgroundColor={colors.bg}>
    <Header title="房客源转换设置" goBack={navigation.goBack} />
    <ScrollView contentContainerStyle={styles.content}>
      {tools.map(({ title, tip, icon: Icon, open }) => (
        <ShadowBox key={title} radius={radii.card} startColor="rgba(0, 0, 0, 0.05)">
          <Touch style={styles.tool} onPress={() => (open ? open(navigation) : notYet())}>
            <View style={styles.texts}>
              <Txt size={16} bold>
                {title}
              </Txt>
              <Txt size={12} color="c9" style={styles.tip}>
                {tip}
              </Txt>
            </View>
            <View style={styles.picture}>
              <Icon size={26} strokeWidth={1.6} color={colors.primary} />
            </View>
          </Touch>
        </ShadowBox>
      ))}
    </ScrollView>
  </Page>
);

/**
 * `texts` takes the free width and so keeps the picture at the right edge. The picture is a
 * circle, as its radius of 26 is half of 52, and the icon of 26 leaves 13 on each side. `tool` has
 * the same corner radius as the `ShadowBox` around it; change both together, or the shadow no
 * longer follows the card.
 */
const styles = StyleSheet.create({
  content: { gap: 12, paddingHorizontal: spacings.page, paddingVertical: 12 },
  tool: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 16,
    borderRadius: radii.card,
    backgroundColor: colors.cf,
  },
  texts: { flex: 1, gap: 6 },
  tip: { lineHeight: 18 },
  picture: {
    width: 52,
    height: 52,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 26,
    backgroundColor: colors.bg3,
  },
});
