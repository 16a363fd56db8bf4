/*
 * Lets staff choose a house, a company, a date and phone numbers, and sends them off in one write.
 * All input sits in a single state object; the two child forms get parts of it and report back
 * just what changed. The button stays disabled until house, company and at least one number are
 * there. After a successful write the page says so and leaves; without success the input stays as
 * it is.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Toast } from '@/api/toast';
import { BottomActions } from '@/components/ui/screen/BottomActions';
import { Header } from '@/components/ui/screen/Header';
import { useLeave } from '@/components/ui/screen/leave/useLeave';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { Txt } from '@/components/ui/Txt';
import { colors, spacings } from '@/components/ui/theme';
import { useToday } from '@/components/ui/time/useToday';
import { useWrite } from '@/store/useWrite';
import { AddResourceTargetForm, type LeadTarget } from './AddResourceTargetForm';
import { IssuePhoneList } from './IssuePhoneList';

/**
 * House, company and date are optional already; the state below makes the numbers optional as
 * well, so the page can start from an empty object.
 */
interface Insertion extends LeadTarget {
  phones: readonly string[];
}

/** The platform's staff put people who have looked at a house into a company's lead pool. */
export function AddResource({ navigation }: ScreenProps<'AddResource'>) {
  const { write, writing } = useWrite();
  const { leave, leaving } = useLeave();
  // Covers the whole stretch from sending to leaving. During it the form takes no touches and the
  // button is busy, so the numbers can't be changed or sent again in between.
  const saving = writing || leaving;
  // Unlike in other editors, unsaved input isn't kept: restored later, it could be handed out a second time.
  const [insertion, setInsertion] = useState<Partial<Insertion>>({});
  const today = useToday();
  // Until a date is picked, today's is used without being stored, so it follows the hook's value.
  // The form is shown this same date, hence what is displayed is also what gets sent.
  const { house, company, date = today, phones = [] } = insertion;
  // The other fields are carried over from the current render, so a child only needs to pass the
  // one that changed.
  const change = (changed: typeof insertion) => setInsertion({ ...insertion, ...changed });

  // The checks for house and company also narrow their types for the parameters. That there are
  // numbers isn't checked here; this is left to the disabled button. The time sent is midnight at
  // the start of the chosen day.
  const handOut = () =>
    house &&
    company &&
    write({
      fetchName: 'manualInsertResource',
      params: {
        companyId: company.companyId,
        houseNo: house.houseNo,
        accessTime: `${date} 00:00:00`,
        phoneNoList: [...phones],
      },
      // Without the numbers: with one more of them it may still be a repetition.
      about: `${company.companyId} ${house.houseNo}`,
      // The way back is handed to the leave hook instead of being called here, so that leaving
      // counts as part of saving.
      success() {
        Toast.show('操作成功');
        leave(navigation.goBack);
      },
    });

  return (
    <Page backgroundColor={colors.bg}>
      <Header title="新增资源" goBack={navigation.goBack} />
      <ScrollView style={styles.page} contentContainerStyle={styles.content}>
        <Txt size={12} color="c9" style={styles.note}>
          当前只能新增资源类型
        </Txt>
        <View pointerEvents={saving ? 'none' : 'auto'}>
          <AddResourceTargetForm target={{ house, company, date }} onChange={change} />
          <IssuePhoneList phones={phones} onChange={(chosen) => change({ phones: chosen })} />
        </View>
      </ScrollView>
      <BottomActions
        hiddenLeftText
        rightText="确认下发"
        disabled={!house || !company || !phones.length}
        busy={saving}
        onRight={handOut}
      />
    </Page>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { paddingBottom: 20 },
  note: { paddingHorizontal: spacings.page, paddingVertical: 10 },
});
