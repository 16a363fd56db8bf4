/*
 * Lets the user tie a WeChat sign-in to an account in one of two ways: by phone number and SMS
 * code, or by company account, employee account and password. The chosen tab decides which form is
 * visible and which of the two bind functions the button runs. Both check their own fields, then
 * call `signIn` with the WeChat type and the `code` from the route's parameters, so that the
 * backend gets the WeChat identity together with the account. The state of both forms lives in
 * this component.
 */
import { useRef, useState } from 'react';
import { StyleSheet, type TextInputInstance, View } from 'react-native';
import { signInWays } from '@/api/record/app/signIn';
import { Toast } from '@/api/toast';
import { Button } from '@/components/ui/button/Button';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { Txt } from '@/components/ui/Txt';
import { CardTabs } from '@/components/ui/tab/CardTabs';
import { CompanyAccountFields, noAccount } from './fields/CompanyAccountFields';
import { PhoneRow } from './fields/PhoneRow';
import { SmsCodeRow } from './fields/SmsCodeRow';
import { LoginBackBar } from './parts/LoginBackBar';
import { LoginBackdrop } from './parts/LoginBackdrop';
import { isMobileNumber } from './steps/mobileNumber';
import { useSignIn } from './steps/useSignIn';

/**
 * The keys are the values that `tab` can take; `as const` keeps them as the literal types 1 and 2,
 * which `setTab` needs.
 */
const tabs = [
  { key: 1, label: '个人账号' },
  { key: 2, label: '公司账号' },
] as const;

/** Ties a WeChat identity without an account to an existing one, and signs in with it. */
export function BindAccount({ route, navigation, title }: ScreenProps<'BindAccount'>) {
  // Opens on the company form. The same number steers three places that must agree: the active
  // tab, the hidden style of each form and the action of the button.
  const [tab, setTab] = useState<1 | 2>(2);
  const [account, setAccount] = useState(noAccount);
  const [phone, setPhone] = useState('');
  const [msgCode, setMsgCode] = useState('');
  // Handed to the phone row as its `next` field and to the code row as its ref, so that the first
  // can lead on to the second.
  const codeField = useRef<TextInputInstance>(null);
  const { signIn, signingIn, companyPicker } = useSignIn();

  // Runs from the button on tab 1 and from the keyboard's submit in the code row.
  const bindPersonal = () => {
    // Collects every complaint before showing any. A valid phone number with the code `123` has
    // length 3, not 4, so only 请输入验证码 is shown; if the number is wrong too, both texts appear,
    // joined by 、.
    const wrong = [
      ...(isMobileNumber(phone) ? [] : ['请输入正确的手机号']),
      ...(msgCode.length === 4 ? [] : ['请输入验证码']),
    ];
    // A request goes out only when the list is empty. It carries `phone` and `msgCode`, whereas
    // the company form sends `companyId`, `username` and `password` under the same type.
    if (wrong.length) Toast.show(wrong.join('、'));
    else signIn({ type: signInWays.wechat, code: route.params.code, phone, msgCode });
  };
  const bindCompany = () => {
    const { company, employee, password } = account;
    // Same pattern as in `bindPersonal`, but each field only has to be non-empty; an employee
    // account left blank adds 请输入员工账号 and stops the request.
    const wrong = [
      ...(company ? [] : ['请输入公司账号']),
      ...(employee ? [] : ['请输入员工账号']),
      ...(password ? [] : ['请输入密码']),
    ];
    if (wrong.length) return Toast.show(wrong.join('、'));
    // The form's names change here: `company` is sent as `companyId` and `employee` as `username`.
    signIn({ type: signInWays.wechat, code: route.params.code, companyId: company, username: employee, password });
  };

  return (
    <Page immersion>
      <ScrollView>
        <LoginBackdrop />
        <LoginBackBar goBack={navigation.goBack} />
        <View style={styles.heading}>
          <Txt size={24} bold accessibilityRole="header">
            {title}
          </Txt>
          <Txt color="c9">您的微信未绑定系统账号，请输入账号进行绑定</Txt>
        </View>
        <CardTabs hiddenCard tabs={tabs} activeKey={tab} onChange={(key) => setTab(key)} />
        {/* Both forms stay mounted, so that neither loses its texts or the countdown. */}
        <View style={[styles.fields, tab !== 1 && styles.hidden]}>
          <PhoneRow value={phone} onChangeText={setPhone} next={codeField} />
          <SmsCodeRow
            ref={codeField}
            phone={phone}
            value={msgCode}
            onChangeText={setMsgCode}
            onSubmitEditing={bindPersonal}
          />
        </View>
        <View style={[styles.fields, tab !== 2 && styles.hidden]}>
          <CompanyAccountFields account={account} onChange={setAccount} onSubmit={bindCompany} />
        </View>
        <View style={styles.buttons}>
          <Button
            label="绑定并登录"
            size="large"
            square
            busy={signingIn}
            onPress={tab === 1 ? bindPersonal : bindCompany}
          />
          <Button label="没有账号？一键生成新用户" size="large" square kind="outline" disabled />
        </View>
      </ScrollView>
      {companyPicker}
    </Page>
  );
}

/**
 * `hidden` takes a form out of the layout without unmounting it, so the visible form moves up into
 * its place. It has to come after `fields` in the style arrays only if `fields` ever sets
 * `display` as well.
 */
const styles = StyleSheet.create({
  heading: { paddingHorizontal: 32, paddingTop: 24, paddingBottom: 32, gap: 10 },
  fields: { paddingHorizontal: 32 },
  hidden: { display: 'none' },
  buttons: { paddingHorizontal: 32, paddingTop: 32, gap: 16 },
});
