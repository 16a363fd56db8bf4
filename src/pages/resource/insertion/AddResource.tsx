import dayjs from 'dayjs';
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { Toast } from '@/api/toast';
import { BottomActions } from '@/components/ui/screen/BottomActions';
import { Header } from '@/components/ui/screen/Header';
import { useLeave } from '@/components/ui/screen/leave/useLeave';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { Txt } from '@/components/ui/Txt';
import { colors, spacings } from '@/components/ui/theme';
import { useWrite } from '@/store/useWrite';
import { AddResourceTargetForm, type LeadTarget } from './AddResourceTargetForm';
import { IssuePhoneList } from './IssuePhoneList';

/** The platform's staff put people who have looked at a house into a company's lead pool. */
export function AddResource({ navigation }: ScreenProps<'AddResource'>) {
  const [target, setTarget] = useState<LeadTarget>(() => ({ date: dayjs().format('YYYY-MM-DD') }));
  const [phones, setPhones] = useState<readonly string[]>([]);
  const { write, writing } = useWrite();
  const { leave, leaving } = useLeave();
  const { house, company, date } = target;

  const send = () => {
    if (!house || !company) return;
    write({
      fetchName: 'manualInsertResource',
      params: {
        companyId: company.companyId,
        houseNo: house.houseNo,
        accessTime: `${date} 00:00:00`,
        phoneNoList: [...phones],
      },
      success() {
        Toast.show('操作成功');
        leave(navigation.goBack);
      },
    });
  };

  return (
    <Page backgroundColor={colors.bg}>
      <Header title="新增资源" goBack={navigation.goBack} />
      <ScrollView style={styles.page} contentContainerStyle={styles.content}>
        <Txt size={12} color="c9" style={styles.note}>
          当前只能新增资源类型
        </Txt>
        <AddResourceTargetForm target={target} onChange={(changed) => setTarget({ ...target, ...changed })} />
        <IssuePhoneList phones={phones} onChange={setPhones} />
      </ScrollView>
      <BottomActions
        hiddenLeftText
        rightText="确认下发"
        disabled={!house || !company || !phones.length}
        busy={writing || leaving}
        onRight={send}
      />
    </Page>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { paddingBottom: 20 },
  note: { paddingHorizontal: spacings.page, paddingVertical: 10 },
});
