/*
 * Shows whether the account is linked with WeChat and lets the user change that. Which of two
 * views appears depends on unionId in the account passed in, not on local state, so the view
 * changes only when the parent hands over a newer account. Both directions send thirdBind and
 * share one writing flag.
 */
import { StyleSheet } from 'react-native';
import { wechatBinding } from '@/api/record/app/signIn';
import type { EmployeeDetail, WechatProfile } from '@/api/record/organization/employeeDetail';
import { readJson } from '@/api/value/readJson';
import { ChoiceRow } from '@/components/form/ChoiceRow';
import { FieldFrame } from '@/components/form/FieldFrame';
import { PersonRow } from '@/components/record/PersonRow';
import { wechatCode } from '@/components/share/wechatCode';
import { Button } from '@/components/ui/button/Button';
import { colors, radii } from '@/components/ui/theme';
import { useWrite } from '@/store/useWrite';

/** The WeChat account that the user signs in with. */
export function WechatBinding({ account }: { account: EmployeeDetail }) {
  const { employeeId, unionId, wxUserInfo, officeOpenId } = account;
  const { headImgUrl, nickname } = readJson<WechatProfile>(wxUserInfo);
  const { write, writing } = useWrite();

  const link = async () => {
    const code = await wechatCode();
    // Without a code there is nothing to link with, so no request is sent.
    if (code) write({ fetchName: 'thirdBind', params: { employeeId, code, bindType: wechatBinding.bind, type: 1 } });
  };
  // Unlinking is the same request with another bindType and no code.
  const unlink = () =>
    write({ fetchName: 'thirdBind', params: { employeeId, bindType: wechatBinding.unbind, type: 1 } });

  // An account without a unionId ends here, so its wxUserInfo and officeOpenId aren't shown.
  if (!unionId) return <ChoiceRow label="微信(未绑定)" placeholder="绑定" disabled={writing} onPress={link} />;
  return (
    <FieldFrame label="微信(已绑定)">
      <PersonRow
        photo={headImgUrl}
        name={nickname}
        note={`微信公众号(${officeOpenId ? '已' : '未'}绑定)`}
        style={styles.profile}
      >
        <Button label="解绑" kind="outline" size="small" busy={writing} onPress={unlink} />
      </PersonRow>
    </FieldFrame>
  );
}

const styles = StyleSheet.create({
  profile: {
    marginHorizontal: 12,
    marginBottom: 12,
    padding: 10,
    borderWidth: 1,
    borderColor: colors.ce,
    borderRadius: radii.card,
  },
});
