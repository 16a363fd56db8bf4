/*
 * Shows the benefits a company offers as rows with an icon, a title and an explanation.
 * welfarePresets is the full catalogue and offered holds the keys to pick from it; the component
 * filters one by the other and takes no props.
 */
import BadgeCheck from 'lucide-react-native/icons/badge-check';
import CalendarDays from 'lucide-react-native/icons/calendar-days';
import ChartLine from 'lucide-react-native/icons/chart-line';
import Coffee from 'lucide-react-native/icons/coffee';
import Gift from 'lucide-react-native/icons/gift';
import HeartPulse from 'lucide-react-native/icons/heart-pulse';
import Phone from 'lucide-react-native/icons/phone';
import Plane from 'lucide-react-native/icons/plane';
import Shield from 'lucide-react-native/icons/shield';
import Stethoscope from 'lucide-react-native/icons/stethoscope';
import Trophy from 'lucide-react-native/icons/trophy';
import { StyleSheet, View } from 'react-native';
import { DetailCard } from '@/components/record/detail/DetailCard';
import { EditLink } from '@/components/ui/button/EditLink';
import { notYet } from '@/components/ui/notYet';
import { Txt } from '@/components/ui/Txt';
import { colors, radii } from '@/components/ui/theme';

/** What companies can offer to their staff. */
const welfarePresets = [
  {
    key: 'wxyj',
    title: '五险一金',
    tips: '缴纳养老保险、医疗保险、失业保险、工伤保险、生育保险和住房公积金',
    icon: Shield,
  },
  { key: 'dxnj', title: '带薪年假', tips: '为员工提供带薪年休假', icon: CalendarDays },
  { key: 'ygly', title: '员工旅游', tips: '组织员工旅游活动', icon: Plane },
  { key: 'gpqq', title: '股票期权', tips: '对优秀员工提供股票期权', icon: ChartLine },
  {
    key: 'ylbx',
    title: '补充医疗保险',
    tips: '补充医疗保险、商业医疗保险、社会互助和社区医疗保险等多种形式',
    icon: HeartPulse,
  },
  { key: 'dqtj', title: '定期体检', tips: '阶段性职业健康检查', icon: Stethoscope },
  { key: 'qqj', title: '全勤奖', tips: '对于全勤员工给予全勤奖', icon: BadgeCheck },
  { key: 'nzj', title: '年终奖', tips: '年末给予员工年终奖励，对一年来的工作业绩给予肯定', icon: Trophy },
  { key: 'txbt', title: '通讯补贴', tips: '补贴员工因公实际发生的公务话费', icon: Phone },
  { key: 'jrfl', title: '节日福利', tips: '法定或者特定节日时提供礼物', icon: Gift },
  { key: 'lsxwc', title: '零食下午茶', tips: '为员工提供零食、饮食、水果作为下午茶', icon: Coffee },
] as const;

/** A sample: companies can't choose yet what they offer. */
const offered: readonly string[] = ['wxyj', 'dxnj', 'ygly'];

/**
 * The filter walks the catalogue, so the rows keep its order whatever the order in offered: here
 * 五险一金, 带薪年假 and 员工旅游. A key in offered that the catalogue lacks yields no row and no error. The
 * full stop is added while drawing, so the tips in the catalogue have to be written without one.
 * The type of offered is plain strings because includes on a list of literals would refuse the
 * catalogue's other keys.
 */
export const CompanyWelfare = () => (
  <DetailCard title="公司福利" right={<EditLink onPress={notYet} />}>
    <View style={styles.list}>
      {welfarePresets
        .filter(({ key }) => offered.includes(key))
        .map(({ key, title, tips, icon: Icon }) => (
          <View key={key} style={styles.row}>
            <Icon size={24} color={colors.primary} />
            <View style={styles.texts}>
              <Txt color="primary">{title}</Txt>
              <Txt size={12} color="c6" style={styles.tips}>
                {tips}。
              </Txt>
            </View>
          </View>
        ))}
    </View>
  </DetailCard>
);

/**
 * The texts take the width that the icon leaves, which makes a long explanation wrap inside the
 * row instead of running past its edge.
 */
const styles = StyleSheet.create({
  list: { gap: 10 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    padding: 10,
    borderWidth: 1,
    borderColor: colors.ce,
    borderRadius: radii.card,
  },
  texts: { flex: 1, gap: 4 },
  tips: { lineHeight: 18 },
});
