/*
 * Draws a list of sample cards for direct numbers, with a strip above and a bar of bulk actions
 * floating over it. The cards come from the constant `samples`, so nothing is loaded and no state
 * is kept. The flag `isSet` of a sample decides how its card looks.
 */
import Phone from 'lucide-react-native/icons/phone';
import { StyleSheet, View } from 'react-native';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { Txt } from '@/components/ui/Txt';
import { TagList } from '@/components/ui/tag/TagList';
import { colors } from '@/components/ui/theme';
import { CardActionButtons } from './part/CardActionButtons';
import { ChoiceCard } from './part/ChoiceCard';
import { CompanyBox } from './part/CompanyBox';
import { barRoom, FloatingActionBar } from './part/FloatingActionBar';
import { ListStrip } from './part/ListStrip';
import { PersonLine } from './part/PersonLine';
import { StateTag } from './part/StateTag';

/** Samples, until direct numbers can be had. */
const samples = [
  { id: '1', isSet: true },
  { id: '2', isSet: true },
  { id: '3', isSet: false },
];

/**
 * With `isSet`, as in samples 1 and 2, a card offers 'recycle' and 'renew' and shows the company
 * and the person that have the number. Sample 3 isn't set: it offers 'delete' and 'distribute',
 * and both of those blocks are left out.
 */
export const DidList = () => (
  <View style={styles.page}>
    <ListStrip text="DID筛选组件" />
    <ScrollView contentContainerStyle={styles.list}>
      {samples.map(({ id, isSet }) => (
        <ChoiceCard
          key={id}
          actions={<CardActionButtons btns={isSet ? ['recycle', 'renew'] : ['delete', 'distribute']} />}
        >
          <View style={styles.head}>
            <Phone size={16} color={colors.primary} />
            <Txt size={16} bold style={styles.number}>
              示例：051266180000
            </Txt>
            <TagList tags={['阿里']} tint small />
            <StateTag isSet={isSet} />
          </View>
          {isSet && (
            <>
              <CompanyBox name="苏州安居房产经纪有限公司">
                <Txt size={12} color="c9">
                  公司使用时间：2021-12-11 至 2021-12-11
                </Txt>
              </CompanyBox>
              <PersonLine person={{ name: '王经理' }} label="分配时间：" time="2020-04-27 09:50:47" />
            </>
          )}
        </ChoiceCard>
      ))}
    </ScrollView>
    <FloatingActionBar
      actions={[
        { iconType: 'course', label: '教程', key: 'course' },
        { iconType: 'recycle', label: '批量回收', key: 'recycle' },
        { iconType: 'distribute', label: '批量分配', key: 'distribute' },
        { iconType: 'add', label: '新增DID', key: 'add' },
      ]}
    />
  </View>
);

/**
 * `barRoom` comes from the bar's own module and leaves space below the list, so that the last card
 * can be scrolled clear of the floating bar. The number takes the free width of its row, which
 * moves the tags to the right edge.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  list: { paddingBottom: barRoom },
  head: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  number: { flex: 1 },
});
