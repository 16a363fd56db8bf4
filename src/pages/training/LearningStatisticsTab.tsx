/*
 * Draws a statistics tab from fixed content: a banner with study times, a grid of figures and two
 * sections without data. Only the user's name and photo and the height of the bar come from the
 * app's store. The controls for the period and the two rankings share the handler `notYet`, while
 * the back button leaves through the navigation. Everything but that button scrolls.
 */
import { useNavigation } from '@react-navigation/native';
import { LinearGradient } from 'expo-linear-gradient';
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { StyleSheet, View } from 'react-native';
import { Empty } from '@/components/list/Empty';
import { EmptyLine } from '@/components/list/EmptyLine';
import { FitTxt } from '@/components/ui/FitTxt';
import { Grid } from '@/components/ui/Grid';
import { notYet } from '@/components/ui/notYet';
import { ShadowBox } from '@/components/ui/ShadowBox';
import { AnimatedHeaderScrollView } from '@/components/ui/screen/AnimatedHeaderScrollView';
import { BackButton } from '@/components/ui/screen/leave/BackButton';
import type { Navigation } from '@/components/ui/screen/route';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { Avatar } from '@/components/ui/tag/Avatar';
import { SampleNote } from '@/components/ui/tag/SampleNote';
import { colors, spacings } from '@/components/ui/theme';
import { useAppInfo } from '@/store/useAppInfo';

/** Sample figures: nothing counts them yet. */
const figures = [
  { label: '学习课程总数', value: '10' },
  { label: '总学习天数', value: '456' },
  { label: '今日学习', value: '1h8min' },
  { label: '学习平均时长', value: '1.2h' },
  { label: '参与考试次数', value: '5' },
  { label: '完成课程', value: '3' },
];

/** The tab about the user's studying, with sample content. */
export function LearningStatisticsTab() {
  // The tab takes no props, so it gets the navigation of the screen around it from the hook.
  const navigation = useNavigation<Navigation>();
  // The back button is positioned absolutely, so nothing else pushes it down; this height, set as
  // its `top`, does.
  const barHeight = useAppInfo((info) => info.barHeight);
  // The back button stands outside the scroll view and after it: it stays in place while the
  // content moves, and is drawn on top. The labels of the figures serve as keys in the grid, so no
  // two of them may be the same.
  return (
    <View style={styles.tab}>
      <AnimatedHeaderScrollView extraHeight={50} backgroundColor={colors.cf}>
        <StudyTimeBanner />
        <View style={styles.figures}>
          <SampleNote />
          <Grid
            items={figures.map(({ label, value }) => (
              <ShadowBox
                key={label}
                startColor="rgba(0, 171, 255, 0.1)"
                distance={5}
                offset={{ x: 0, y: 3 }}
                radius={10}
                style={styles.figure}
              >
                <Txt size={18} bold>
                  {value}
                </Txt>
                <Txt size={12} color="c9">
                  {label}
                </Txt>
              </ShadowBox>
            ))}
          />
        </View>
        <View style={styles.section}>
          <View style={styles.title}>
            <Txt size={16} bold>
              学习时长统计
            </Txt>
            <Touch hitSlop={8} style={styles.period} onPress={notYet}>
              <Txt size={12} color="primary">
                今日
              </Txt>
              <ChevronDown size={12} color={colors.primary} />
            </Touch>
          </View>
          <EmptyLine text="统计图表" room={60} />
        </View>
        <View style={styles.section}>
          <Txt size={16} bold>
            学习记录
          </Txt>
          <Empty tips="暂无学习记录~" />
        </View>
      </AnimatedHeaderScrollView>
      <BackButton style={[styles.back, { top: barHeight }]} onPress={navigation.goBack} />
    </View>
  );
}

/**
 * Shows sample times, marked as such by '示例' in their labels, beside the user's real name and
 * photo. The gradient ends in `colors.cf`, the background of the scroll view, so the banner runs
 * into the content below without an edge.
 */
function StudyTimeBanner() {
  const name = useAppInfo((info) => info.eName);
  const photo = useAppInfo((info) => info.avatar);
  // The large numbers are nested in a smaller `Txt`, so that '20小时06分' stays one run of text in
  // two sizes. `i > 0` gives the dividing line to the second ranking only, since it is drawn on
  // the left side of a button.
  return (
    <LinearGradient colors={['#CDE8FF', '#EEF7FF', colors.cf]} style={styles.banner}>
      <View style={styles.times}>
        <View style={styles.time}>
          <FitTxt size={12} color="c9">
            示例：近3个月学习总时长
          </FitTxt>
          <Txt size={12} color="primary">
            <Txt size={24} bold color="primary">
              20
            </Txt>
            小时
            <Txt size={24} bold color="primary">
              06
            </Txt>
            分
          </Txt>
        </View>
        <View style={styles.time}>
          <Txt size={12} color="c9">
            示例：累计学习总时长
          </Txt>
          <FitTxt size={16} bold>
            215小时23分
          </FitTxt>
        </View>
        <View style={styles.person}>
          <View style={styles.ring}>
            <Avatar size={40} photo={photo} />
          </View>
          <Txt bold numberOfLines={1}>
            {name}
          </Txt>
        </View>
      </View>
      <View style={styles.ranks}>
        {['查看公司排行', '查看平台排行'].map((label, i) => (
          <Touch key={label} style={[styles.rank, i > 0 && styles.ruled]} onPress={notYet}>
            <Txt size={12} color="primary">
              {label}
            </Txt>
            <ChevronRight size={12} color={colors.primary} />
          </Touch>
        ))}
      </View>
    </LinearGradient>
  );
}

/**
 * Some sizes depend on each other. The ring is round because its radius of 22 is half of the
 * avatar's 40 plus a border of 2 on either side, and the 17 of `ranks` is half its height of 34.
 * The banner aligns its content to the bottom of a fixed height, which leaves room above for the
 * back button.
 */
const styles = StyleSheet.create({
  tab: { flex: 1 },
  banner: { height: 300, justifyContent: 'flex-end', gap: 20, paddingBottom: 20 },
  times: { flexDirection: 'row', alignItems: 'flex-end', paddingHorizontal: spacings.page, gap: 8 },
  time: { flex: 1, gap: 6 },
  person: { alignItems: 'center', gap: 4, maxWidth: 72 },
  ring: { borderWidth: 2, borderColor: colors.cf, borderRadius: 22, backgroundColor: '#ADDCFF' },
  ranks: {
    flexDirection: 'row',
    alignSelf: 'center',
    width: 300,
    height: 34,
    borderRadius: 17,
    backgroundColor: colors.bg4,
  },
  rank: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 2 },
  ruled: { borderLeftWidth: 1, borderColor: colors.cf },
  figures: { paddingHorizontal: spacings.page },
  figure: { alignItems: 'center', gap: 6, paddingVertical: 14, backgroundColor: colors.cf },
  section: { padding: spacings.page },
  title: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  period: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 2,
    paddingHorizontal: 8,
    paddingVertical: 3,
    borderWidth: 1,
    borderColor: colors.primary,
    borderRadius: 6,
    backgroundColor: colors.bg3,
  },
  back: { position: 'absolute', left: 0, width: 50, height: 50, alignItems: 'center', justifyContent: 'center' },
});
