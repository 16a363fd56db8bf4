/*
 * Holds cards of fixed sample text for the employee page. Their buttons and the pressable row all
 * call `notYet`, and nothing is read from the record or sent. As they take no props, the page
 * alone decides where they appear: the first on the own page too, the others only on a
 * colleague's.
 */
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import Eye from 'lucide-react-native/icons/eye';
import FileText from 'lucide-react-native/icons/file-text';
import Headset from 'lucide-react-native/icons/headset';
import Trash from 'lucide-react-native/icons/trash-2';
import { StyleSheet, View } from 'react-native';
import { CardButton } from '@/components/record/detail/DetailCard';
import { Button } from '@/components/ui/button/Button';
import { Card } from '@/components/ui/Card';
import { notYet } from '@/components/ui/notYet';
import { SectionCard } from '@/components/ui/SectionCard';
import { Txt } from '@/components/ui/Txt';
import { Avatar } from '@/components/ui/tag/Avatar';
import { colors, spacings } from '@/components/ui/theme';

// Sample content: nothing of this is recorded yet.

export const FocusHousesRow = () => (
  <Card apart style={styles.row} onPress={notYet}>
    <Txt style={styles.rest}>精耕楼盘</Txt>
    <Txt color="c6">示例：3</Txt>
    <ChevronRight size={16} color={colors.caf} />
  </Card>
);

/**
 * The outer view gives the section its margins to the sides and below. Inside, the texts take the
 * room that the icon and the button leave.
 */
export const SeatBindingCard = () => (
  <View style={styles.section}>
    <SectionCard hiddenLine title="坐席绑定">
      <View style={[styles.row, styles.inside]}>
        <Headset size={20} color={colors.primary} />
        <View style={styles.rest}>
          <Txt>示例：ZX00000</Txt>
          <Txt size={12} color="c9">
            更新时间：2022-07-12 12:00:00
          </Txt>
        </View>
        <Button label="解绑" kind="light" size="xsmall" onPress={notYet} />
      </View>
    </SectionCard>
  </View>
);

/**
 * The avatar gets a size but no photo or sex, as there is no real uploader behind the sample.
 */
export const EmployeeAttachmentsCard = () => (
  <View style={styles.section}>
    <SectionCard hiddenLine title="附件">
      <View style={[styles.row, styles.inside]}>
        <FileText size={20} color={colors.primary} />
        <View style={styles.rest}>
          <Txt>示例：附件标题</Txt>
          <View style={styles.line}>
            <Avatar size={16} />
            <Txt size={12} color="c9" numberOfLines={1} style={styles.note}>
              上传人 2022-07-12 12:00 2.5M
            </Txt>
          </View>
        </View>
        <CardButton icon={Eye} label="查看附件" onPress={notYet} />
        <CardButton icon={Trash} label="删除附件" onPress={notYet} />
      </View>
    </SectionCard>
  </View>
);

/**
 * `row` is used alone by the first card and together with `inside` by the others, where the more
 * specific paddings win: 0 above and 10 at the sides, with the 12 below kept. `note` has to
 * shrink, because React Native texts in a row don't by default and a long one would run past the
 * edge instead of being cut.
 */
const styles = StyleSheet.create({
  section: { marginHorizontal: spacings.page, marginBottom: spacings.card },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, padding: 12 },
  inside: { paddingTop: 0, paddingHorizontal: 10 },
  rest: { flex: 1, gap: 4 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  note: { flexShrink: 1 },
});
