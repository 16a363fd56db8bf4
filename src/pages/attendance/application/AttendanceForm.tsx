import { StyleSheet, View } from 'react-native';
import { Card } from '@/components/ui/Card';
import { Header } from '@/components/ui/screen/Header';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { Txt } from '@/components/ui/Txt';
import { AvatarStack } from '@/components/ui/tag/AvatarStack';
import { colors, radii, spacings } from '@/components/ui/theme';
import { type FormType, formTypes, sample } from './formTypes';

/**
 * Written out because `Object.keys` would give strings, not the numbers of `FormType`. The
 * compiler rejects an unknown number here but doesn't miss an absent one: a new type has to be
 * added by hand to be listed.
 */
const types: FormType[] = [1, 2, 3, 4];

/** A preview of the firm's applications for leave, trips, missed punches and expenses. */
export function AttendanceForm({ navigation }: ScreenProps<'AttendanceForm'>) {
  return (
    <Page backgroundColor={colors.bg}>
      <Header goBack={navigation.goBack} titleComponent={<Placeholder text="搜索框" />} />
      <View style={styles.filters}>
        <Placeholder text="筛选组件" />
      </View>
      <ScrollView contentContainerStyle={styles.list}>
        {types.map((type) => (
          <Card key={type} apart style={styles.card} onPress={() => navigation.push('AttendanceFormDetail', { type })}>
            <View style={styles.row}>
              <View style={styles.picture}>
                <Txt size={12} color="c9">
                  img
                </Txt>
              </View>
              <View style={styles.texts}>
                <Txt bold>
                  示例：{sample.applicant}提交的{formTypes[type].name}审批
                </Txt>
                <Txt size={12} color="c9">
                  {sample.time}
                </Txt>
              </View>
            </View>
            <View style={styles.summary}>
              <FormSummary type={type} />
            </View>
            <Txt size={12} color="c9">
              审批进程：<Txt size={12}>审批人展示</Txt>
            </Txt>
          </Card>
        ))}
      </ScrollView>
    </Page>
  );
}

/**
 * Needs a parent that lays out in a row, as `filters` does: in a column, `flex: 1` would act on
 * the height instead of the width.
 */
const Placeholder = ({ text }: { text: string }) => (
  <Txt color="c9" style={styles.placeholder}>
    {text}
  </Txt>
);

/**
 * The non-breaking spaces keep the hours and the opening bracket on the same line.
 */
const duration = '8小时\u00a0\u00a0(07-25 09:00至07-25 18:00)';

/**
 * Returns fragments, so that the lines become direct children of the `summary` box and its gap of
 * 8 falls between them.
 */
function FormSummary({ type }: { type: FormType }) {
  if (type === 1)
    return (
      <>
        <Line label="请假事由：" value="病假" />
        <Line label="请假时长：" value={duration} />
      </>
    );
  // The travellers get a row of their own instead of a `Line`, since avatars stand between the two
  // texts.
  if (type === 2)
    return (
      <>
        <Line label="出差时长：" value={duration} />
        <View style={styles.people}>
          <Txt size={12} color="c9">
            出差人：
          </Txt>
          <AvatarStack photos={['', '', '']} />
          <Txt size={12}>{sample.traveller}</Txt>
        </View>
      </>
    );
  if (type === 3)
    return (
      <>
        <Line label="补卡时间：" value="2022-03-01 09:00" />
        <Line label="补卡备注：" value="忘记打卡" />
      </>
    );
  // Takes whatever the checks above let through, which is type 4. A further type would end up here
  // too, without a complaint from the compiler.
  return <Line label="报销金额：" value="200元" />;
}

/**
 * The value is nested in the label's text, so both flow and wrap as one paragraph.
 */
const Line = ({ label, value }: { label: string; value: string }) => (
  <Txt size={12} color="c9">
    {label}
    <Txt size={12}>{value}</Txt>
  </Txt>
);

/**
 * A radius of 20 on a square of 40 makes the picture a circle.
 */
const styles = StyleSheet.create({
  placeholder: { flex: 1, textAlign: 'center' },
  filters: { flexDirection: 'row', paddingVertical: 12, backgroundColor: colors.cf },
  list: { paddingVertical: spacings.card },
  card: { gap: 10 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  picture: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
    backgroundColor: colors.bg,
  },
  texts: { flex: 1, gap: 4 },
  summary: { gap: 8, padding: 10, borderWidth: 1, borderColor: colors.ce, borderRadius: radii.card },
  people: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});
