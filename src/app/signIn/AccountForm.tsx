/*
 * Draws the form for signing in with a company account and turns its input into a sign-in request.
 * The fields write to one `account` object, and both the keyboard's submit and the button run
 * `submit`, which checks for empty fields, encrypts the password and hands the request to the
 * parent's `handleLogin`. The parent does the signing in and reports back through `logining`. In
 * approval builds the way back, the tabs and the quick registration are left out.
 */
import CircleQuestionMark from 'lucide-react-native/icons/circle-question-mark';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { isApproval, platformCompanyId, reviewDemoAccount } from '@/api/appConfig';
import { signInWays } from '@/api/record/app/signIn';
import { rsaEncrypt } from '@/api/rsa';
import { Toast } from '@/api/toast';
import { Button } from '@/components/ui/button/Button';
import type { ScreenProps } from '@/components/ui/screen/route';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { CardTabs } from '@/components/ui/tab/CardTabs';
import { colors } from '@/components/ui/theme';
import { type CompanyAccount, CompanyAccountFields, noAccount } from './fields/CompanyAccountFields';
import { AgreementCheck } from './parts/AgreementCheck';
import { CityMark } from './parts/CityMark';
import { LoginBackBar } from './parts/LoginBackBar';
import { LoginBackdrop } from './parts/LoginBackdrop';
import { LoginLogo } from './parts/LoginLogo';
import { QuickPassRegister, type QuickPassRegisterHandle } from './register/QuickPassRegister';
import type { LoginWay } from './steps/useSignIn';

interface AccountFormProps {
  navigation: ScreenProps<'AccountLogin'>['navigation'];
  /**
   * `isDemo` tells whether the input matches the demo account; what follows from that is up to the
   * parent.
   */
  handleLogin(way: LoginWay, isDemo: boolean): void;
  logining: boolean;
  /**
   * While it is missing, a press on the city mark calls `openModal`; once it is known, the mark
   * has no press action.
   */
  city?: string;
  /** Asks for the position. */
  openModal(): void;
}

/**
 * `company` is the fixed active key of the tabs below: choosing the other one starts the quick
 * registration and doesn't switch the form.
 */
const tabs = [
  { key: 'personal', label: '个人账号' },
  { key: 'company', label: '公司账号' },
] as const;

export function AccountForm({ navigation, handleLogin, logining, city, openModal }: AccountFormProps) {
  const [account, setAccount] = useState(noAccount);
  // Lets the tabs start the registration in `QuickPassRegister`, which is rendered further down.
  // Its handle is null until that component has mounted, hence the `?.` at the call.
  const quickPass = useRef<QuickPassRegisterHandle>(null);

  const submit = () => {
    const missing = missingIn(account);
    // All missing fields are named in one message: with only the company filled in, the list is
    // 员工账号 and 密码, and the toast reads 员工账号、密码不得为空.
    if (missing.length) return Toast.show(`${missing.join('、')}不得为空`);
    const companyId = account.company.trim();
    const username = account.employee.trim();
    const password = account.password.trim();
    // Must be worked out from the plain password, before `rsaEncrypt`. Account and password are
    // compared as numbers, so leading zeros make no difference, and text that isn't a number
    // becomes NaN, which equals nothing.
    const isDemo =
      companyId === platformCompanyId &&
      Number(username) === Number(reviewDemoAccount.account) &&
      Number(password) === Number(reviewDemoAccount.password);
    handleLogin({ type: signInWays.password, companyId, username, password: rsaEncrypt(password) }, isDemo);
  };

  return (
    <View>
      <LoginBackdrop />
      <LoginBackBar goBack={isApproval ? undefined : navigation.goBack}>
        <CityMark city={city} onPress={city ? undefined : openModal} />
      </LoginBackBar>
      <LoginLogo style={styles.logo} />
      {isApproval ? (
        <View style={styles.noTabs} />
      ) : (
        <CardTabs hiddenCard tabs={tabs} activeKey="company" onChange={() => quickPass.current?.register()} />
      )}
      <View style={styles.fields}>
        <CompanyAccountFields account={account} onChange={setAccount} onSubmit={submit} />
        <View style={styles.links}>
          {isApproval ? <View /> : <QuickPassRegister ref={quickPass} />}
          <Touch style={styles.forget} onPress={() => navigation.push('Forget')}>
            <CircleQuestionMark size={14} color={colors.c9} />
            <Txt color="c9">忘记密码</Txt>
          </Touch>
        </View>
      </View>
      <AgreementCheck />
      <View style={styles.fields}>
        <Button label="登录" size="large" square busy={logining} onPress={submit} />
      </View>
    </View>
  );
}

/**
 * Returns the labels in the order of the fields on the form; an empty list means that `submit` may
 * go on.
 */
const missingIn = ({ company, employee, password }: CompanyAccount) => [
  ...(company ? [] : ['公司账号']),
  ...(employee ? [] : ['员工账号']),
  ...(password ? [] : ['密码']),
];

const styles = StyleSheet.create({
  logo: { alignSelf: 'center', marginTop: 16, marginBottom: 40 },
  noTabs: { height: 8 },
  fields: { paddingHorizontal: 32 },
  links: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  forget: { flexDirection: 'row', alignItems: 'center', gap: 4, paddingVertical: 10 },
});
