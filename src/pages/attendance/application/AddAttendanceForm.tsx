/*
 * Shows one of four application forms, chosen by the type number in the route. That number picks
 * the title from `formTypes` and the body from `forms`, so both tables need the same keys. The
 * bodies consist of the blocks in `formParts`, filled with fixed examples, and hand nothing up to
 * the screen.
 */
import { StyleSheet } from 'react-native';
import { notYet } from '@/components/ui/notYet';
import { BottomActions } from '@/components/ui/screen/BottomActions';
import { Header } from '@/components/ui/screen/Header';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { Txt } from '@/components/ui/Txt';
import { colors, spacings } from '@/components/ui/theme';
import { FormHeading, PeopleRow, ReasonInput, RequiredRow, UploadBox } from './formParts';
import { type FormType, formTypes } from './formTypes';

/** A preview of the form for leave, trips, missed punches or expenses: it can't be sent yet, and keeps nothing. */
export function AddAttendanceForm({ navigation, route }: ScreenProps<'AddAttendanceForm'>) {
  const { type } = route.params;
  // The capital letter matters: JSX takes a lower-case name for a built-in element. `forms` may
  // stand further down, as it is read only on rendering, when the module has loaded.
  const Form = forms[type];
  return (
    <Page backgroundColor={colors.bg}>
      <Header title={formTypes[type].title} goBack={navigation.goBack} />
      <ScrollView style={styles.page} contentContainerStyle={styles.content}>
        <Form />
      </ScrollView>
      <BottomActions hiddenLeftText rightText="提交申请" onRight={notYet} />
    </Page>
  );
}

/**
 * The total is plain text and doesn't follow from the times above it. A `PeopleRow` without a
 * title asks for approvers, so the row for those who get a copy names its own.
 */
const LeaveForm = () => (
  <>
    <RequiredRow label="请假类型" value="事假" />
    <RequiredRow label="开始时间" value="2023-05-19 09:00" />
    <RequiredRow label="结束时间" value="2023-05-19 18:30" />
    <Txt color="primary" style={styles.total}>
      请假总时长：8小时
    </Txt>
    <ReasonInput title="请假事由" placeholder="请输入请假事由" />
    <UploadBox />
    <PeopleRow />
    <PeopleRow title="抄送人" />
  </>
);

/**
 * Without its margin the first block touches the header; the later ones keep their 10.
 */
const TripForm = () => (
  <>
    <ReasonInput title="出差事由" marginTop={0} />
    <FormHeading title="行程" />
    <PeopleRow title="同行人" />
    <FormHeading title="关系拜访" />
    <ReasonInput title="备注" />
    <PeopleRow />
    <PeopleRow title="抄送人" />
  </>
);

const MakeupForm = () => (
  <>
    <RequiredRow label="补卡时间" value="2023-05-19 09:00" />
    <ReasonInput title="补卡理由" placeholder="请输入补卡理由" />
    <UploadBox />
    <PeopleRow />
    <PeopleRow title="抄送人" />
  </>
);

const ExpenseForm = () => (
  <>
    <FormHeading title="报销明细" marginTop={0} />
    <FormHeading title="关联" />
    <UploadBox title="上传发票及图片" />
    <PeopleRow />
    <PeopleRow title="抄送人" />
  </>
);

/**
 * The `Record` makes the compiler ask for a form for each key of `formTypes`.
 */
const forms: Record<FormType, () => React.JSX.Element> = {
  1: LeaveForm,
  2: TripForm,
  3: MakeupForm,
  4: ExpenseForm,
};

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { paddingBottom: 24 },
  total: { padding: spacings.page, backgroundColor: colors.cf },
});
