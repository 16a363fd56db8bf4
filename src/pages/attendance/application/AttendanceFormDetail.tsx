/*
 * Shows the example application in full, for the kind that the route's type names. The type
 * decides only the title and the name in the heading; the applicant, place, address, number and
 * time come from `sample` and are the same for all kinds. Below that block, each of the `headings`
 * gets an otherwise empty block.
 */
import { StyleSheet, View } from 'react-native';
import { Header } from '@/components/ui/screen/Header';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { Txt } from '@/components/ui/Txt';
import { Avatar } from '@/components/ui/tag/Avatar';
import { colors, spacings } from '@/components/ui/theme';
import { PlaceStrip } from '../PlaceStrip';
import { formTypes, sample } from './formTypes';

/**
 * Shown in this order. Each text is also the React key of its block, so no two may be the same.
 */
const headings = ['内容区', '关联信息', '审批人', '抄送人', '审核进度'];

/** A preview of one application for leave, a trip, a missed punch or expenses. */
export function AttendanceFormDetail({ navigation, route }: ScreenProps<'AttendanceFormDetail'>) {
  // Type 3, for example, gives the title 补卡申请 and the name 补卡. A number without an entry would
  // throw here, as `undefined` can't be destructured.
  const { title, name } = formTypes[route.params.type];
  return (
    <Page backgroundColor={colors.bg}>
      <Header title={title} goBack={navigation.goBack} />
      <ScrollView contentContainerStyle={styles.page}>
        <View style={styles.block}>
          <Txt size={16} bold>
            示例：{sample.applicant}提交的{name}审批
          </Txt>
          <View style={styles.row}>
            <Avatar size={20} />
            <Txt size={12}>由{sample.applicant}提交</Txt>
            <Txt size={12} color="c9" numberOfLines={1} style={styles.place}>
              {sample.place}
            </Txt>
          </View>
          <PlaceStrip address={sample.address} />
          <View style={styles.foot}>
            <Txt size={12} color="c9">
              {sample.number}
            </Txt>
            <Txt size={12} color="c9">
              {sample.time}
            </Txt>
          </View>
        </View>
        {headings.map((heading) => (
          <View key={heading} style={styles.block}>
            <Txt size={16}>{heading}</Txt>
          </View>
        ))}
      </ScrollView>
    </Page>
  );
}

/**
 * The page's gap separates the blocks, so they need no margins. In `foot` the time moves to a
 * second line where the number leaves it no room.
 */
const styles = StyleSheet.create({
  page: { gap: 10, paddingVertical: 10 },
  block: { gap: 10, padding: spacings.page, backgroundColor: colors.cf },
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  place: { flex: 1, textAlign: 'right' },
  foot: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    gap: 6,
    paddingTop: 10,
    borderTopWidth: 1,
    borderColor: colors.cf6,
  },
});
