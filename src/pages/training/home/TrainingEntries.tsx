/*
 * Draws the way into the course lists: a search bar, a grid of course types and a row of levels
 * that scrolls sideways. Types and levels differ only in looks. Both end in `open`, which pushes
 * the same list screen with a title and a `courseType` as its filter. The types come from a shared
 * table, the levels from the one below.
 */
import { useNavigation } from '@react-navigation/native';
import { Image } from 'expo-image';
import { LinearGradient } from 'expo-linear-gradient';
import type { LucideIcon } from 'lucide-react-native';
import Award from 'lucide-react-native/icons/award';
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import Medal from 'lucide-react-native/icons/medal';
import Search from 'lucide-react-native/icons/search';
import Sprout from 'lucide-react-native/icons/sprout';
import Trophy from 'lucide-react-native/icons/trophy';
import { StyleSheet, View } from 'react-native';
import { courseTypes } from '@/components/tutorial/courseTypes';
import { FitTxt } from '@/components/ui/FitTxt';
import { Grid } from '@/components/ui/Grid';
import { notYet } from '@/components/ui/notYet';
import type { Navigation } from '@/components/ui/screen/route';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors, spacings } from '@/components/ui/theme';

/**
 * One card in the row of levels.
 */
interface Level {
  /**
   * Sent as the filter of the course list and used as the React key, so it has to be unique among
   * the levels.
   */
  courseType: string;
  /**
   * Title and subtitle stand on two lines of the card, but are joined without a space for the
   * title of the list.
   */
  title: string;
  subTitle: string;
  /**
   * The component itself, not an element. It is renamed to `Icon` where it is drawn, because JSX
   * takes a lower-case name for a built-in element.
   */
  icon: LucideIcon;
  /**
   * The two colours of the card's gradient, from start to end.
   */
  tint: readonly [string, string];
}

/**
 * The order here is the order on the screen. A new level needs only a row, since the cards are
 * drawn from this table.
 */
const levels: Level[] = [
  { courseType: '11', title: '初级经纪人', subTitle: '必学', icon: Sprout, tint: ['#E6F9EC', '#BDEFCF'] },
  { courseType: '12', title: '中级经纪人', subTitle: '培训', icon: Medal, tint: ['#E8F3FF', '#B9DBFF'] },
  { courseType: '13', title: '高级经纪人', subTitle: '进修', icon: Award, tint: ['#F1ECFF', '#D3C6FF'] },
  { courseType: '14', title: '百万经纪人', subTitle: '的日常', icon: Trophy, tint: ['#FFF4E0', '#FFDCA3'] },
];

/** The buttons to the courses of each kind and level. */
export function TrainingEntries() {
  const navigation = useNavigation<Navigation>();
  // The first card, for example, opens the list with the title '初级经纪人必学' and `courseType` '11'.
  const open = (title: string, courseType: string) => navigation.push('CourseList', { title, params: { courseType } });
  // A type without an image gets no button: `flatMap` drops the empty array, so the grid closes
  // the gap instead of keeping an empty cell. The five columns are then filled by the types that
  // remain.
  return (
    <View style={styles.block}>
      <TrainingSearchBar />
      <Grid
        columns={5}
        gutter={0}
        marginB={14}
        items={courseTypes.flatMap(({ id, name, img }) =>
          img ? (
            <Touch key={id} style={styles.type} onPress={() => open(name, id)}>
              <Image source={img} style={styles.icon} />
              <FitTxt size={12} style={styles.name}>
                {name}
              </FitTxt>
            </Touch>
          ) : (
            []
          ),
        )}
      />
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.levels}>
        {levels.map(({ courseType, title, subTitle, icon: Icon, tint }) => (
          <Touch key={courseType} onPress={() => open(title + subTitle, courseType)}>
            <LinearGradient colors={tint} style={styles.level}>
              <Txt size={12} bold>
                {title}
              </Txt>
              <Txt size={12} bold>
                {subTitle}
              </Txt>
              <Icon size={30} color={colors.cf} style={styles.sign} />
            </LinearGradient>
          </Touch>
        ))}
      </ScrollView>
    </View>
  );
}

/** The search bar is only drawn: nothing is built behind it yet. */
const TrainingSearchBar = () => (
  <Touch style={styles.search} onPress={notYet}>
    <Txt>全国</Txt>
    <ChevronDown size={12} color={colors.c6} />
    <View style={styles.field}>
      <Search size={14} color={colors.c9} />
      <Txt size={12} color="c9">
        请输入搜索关键词
      </Txt>
    </View>
  </Touch>
);

/**
 * A level's sign is placed absolutely in the lower right corner, so it takes no room from the two
 * lines of text, and `overflow` cuts off whatever passes the rounded corners. `minWidth` lets a
 * card grow with a longer title. The names of the types are held to the width of their cell.
 */
const styles = StyleSheet.create({
  block: { backgroundColor: colors.cf },
  search: { flexDirection: 'row', alignItems: 'center', gap: 2, padding: spacings.page },
  field: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    height: 36,
    marginLeft: 10,
    paddingHorizontal: 14,
    borderRadius: 18,
    backgroundColor: colors.bg,
  },
  type: { alignItems: 'center', gap: 6 },
  name: { maxWidth: '100%' },
  icon: { width: 40, height: 40 },
  levels: { gap: 10, paddingHorizontal: spacings.page, paddingBottom: spacings.page },
  level: { minWidth: 84, height: 90, padding: 8, borderRadius: 8, overflow: 'hidden' },
  sign: { position: 'absolute', right: 6, bottom: 6 },
});
