/*
 * Shows the account page, whose rows wait for one record loaded through selfDetail. That record
 * goes on to the WeChat row, which decides from it between linking and unlinking, and an employee
 * refresh loads it anew. The remaining rows lead to notYet, except the one for closing the
 * account, which first opens a dialog held in local state. The header stands outside WhenLoaded,
 * so going back doesn't depend on the record.
 */
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import Check from 'lucide-react-native/icons/circle-check';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ChoiceRow } from '@/components/form/ChoiceRow';
import { FieldFrame } from '@/components/form/FieldFrame';
import { useRecord } from '@/components/record/useRecord';
import { WhenLoaded } from '@/components/record/WhenLoaded';
import { ConfirmDialog } from '@/components/ui/dialog/ConfirmDialog';
import { notYet } from '@/components/ui/notYet';
import { Header } from '@/components/ui/screen/Header';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { Txt } from '@/components/ui/Txt';
import { colors, spacings } from '@/components/ui/theme';
import { useRefreshListener } from '@/store/useRefreshListener';
import { WechatBinding } from './WechatBinding';

/** The user's own account, and the logins linked with it. */
export function AccountAndSafe({ navigation }: ScreenProps<'AccountAndSafe'>) {
  // Until the links of the account are known, nothing can be linked or unlinked.
  const record = useRecord({ fetchName: 'selfDetail' });
  // The unionId in this record chooses the form of the WeChat row, so a link or unlink shows up
  // there only once the record is loaded again.
  useRefreshListener('employee', record.refresh);
  // The dialog turns the usual roles round: its cancel button carries 确认注销 and leads to notYet,
  // while its confirm button, 我再想想, keeps the account and just closes the dialog.
  const [cancelling, setCancelling] = useState(false);
  return (
    <Page backgroundColor={colors.bg}>
      <Header title="账号与安全" goBack={navigation.goBack} />
      <WhenLoaded record={record}>
        <ScrollView contentContainerStyle={styles.content}>
          <ChoiceRow label="修改密码" placeholder="" onPress={notYet} />
          <FieldFrame
            label="人脸验证"
            onPress={notYet}
            right={
              <View style={styles.verified}>
                <Check size={16} color={colors.success} />
                <Txt color="c9">已验证</Txt>
                <ChevronRight size={16} color={colors.caf} />
              </View>
            }
          />
          {record.data && <WechatBinding account={record.data} />}
          <ChoiceRow label="抖音(未绑定)" placeholder="绑定" onPress={notYet} />
          <ChoiceRow label="账号注销" placeholder="" onPress={() => setCancelling(true)} />
        </ScrollView>
      </WhenLoaded>
      <ConfirmDialog
        visible={cancelling}
        title="是否确认注销账号？"
        message="账号注销后，数据将全部清空"
        cancelText="确认注销"
        okText="我再想想"
        onCancel={notYet}
        onConfirm={() => setCancelling(false)}
        onClose={() => setCancelling(false)}
      />
    </Page>
  );
}

const styles = StyleSheet.create({
  content: { paddingVertical: spacings.card },
  verified: { flexDirection: 'row', alignItems: 'center', gap: 4, marginLeft: 'auto' },
});
