import { ScrollView, StyleSheet } from 'react-native';
import { useFormEditor } from '@/components/form/editor/useFormEditor';
import { BottomActions } from '@/components/ui/screen/BottomActions';
import { Header } from '@/components/ui/screen/Header';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { Txt } from '@/components/ui/Txt';
import { colors, spacings } from '@/components/ui/theme';
import { useToday } from '@/components/ui/time/useToday';
import { AddResourceTargetForm, type LeadTarget } from './AddResourceTargetForm';
import { IssuePhoneList } from './IssuePhoneList';

interface Insertion extends LeadTarget {
  phones: readonly string[];
}

/** The platform's staff put people who have looked at a house into a company's lead pool. */
export function AddResource({ route, navigation }: ScreenProps<'AddResource'>) {
  const today = useToday();
  const opened: Insertion = { phones: [] };
  const {
    page,
    values = opened,
    change,
  } = useFormEditor<Insertion>({
    route,
    navigation,
    opened,
    save({ house, company, date = today, phones }, write) {
      if (!house || !company) return;
      write({
        fetchName: 'manualInsertResource',
        params: {
          companyId: company.companyId,
          houseNo: house.houseNo,
          accessTime: `${date} 00:00:00`,
          phoneNoList: [...phones],
        },
      });
    },
  });
  const { house, company, phones } = values;

  return (
    <Page backgroundColor={colors.bg}>
      <Header title="新增资源" goBack={navigation.goBack} />
      <ScrollView style={styles.page} contentContainerStyle={styles.content}>
        <Txt size={12} color="c9" style={styles.note}>
          当前只能新增资源类型
        </Txt>
        <AddResourceTargetForm target={{ ...values, date: values.date ?? today }} onChange={change} />
        <IssuePhoneList phones={phones} onChange={(chosen) => change({ phones: chosen })} />
      </ScrollView>
      <BottomActions
        hiddenLeftText
        rightText="确认下发"
        disabled={!house || !company || !phones.length}
        busy={page.saving}
        onRight={page.save}
      />
    </Page>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { paddingBottom: 20 },
  note: { paddingHorizontal: spacings.page, paddingVertical: 10 },
});
