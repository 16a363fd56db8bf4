/*
 * Takes an amount, has the backend create a WeChat order for it, and then opens WeChat to pay that
 * order. The steps depend on each other: the amount is checked first, then whether WeChat is
 * installed, and only then is the order written, whose answer `pay` needs. The user may walk away
 * during any of the waits, so the outcome is told in a dialog if the screen still has the focus
 * and in a toast if not.
 */
import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { menuConfig } from '@/api/appConfig';
import { accountTypes, coinTransactions } from '@/api/record/resource/payment';
import { Toast } from '@/api/toast';
import { amountIn } from '@/components/form/text/amounts';
import { Button } from '@/components/ui/button/Button';
import { Card } from '@/components/ui/Card';
import { FootBar } from '@/components/ui/screen/FootBar';
import { Header } from '@/components/ui/screen/Header';
import { useLeave } from '@/components/ui/screen/leave/useLeave';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { Txt } from '@/components/ui/Txt';
import { colors, spacings } from '@/components/ui/theme';
import { wechat } from '@/platform/wechat';
import type { WechatPayment } from '@/platform/wechat/types';
import { emitRefresh } from '@/store/emitRefresh';
import { usePermission } from '@/store/rights';
import { useAppInfo } from '@/store/useAppInfo';
import { useWrite } from '@/store/useWrite';
import { AccountCard } from './AccountCard';
import { PayMethodRow } from './PayMethodRow';
import { PayResult, PayResultText } from './PayResult';
import { RechargeAmount } from './RechargeAmount';

/** Buys coins for an account and pays them in the WeChat app. */
export function Recharge({ route, navigation }: ScreenProps<'Recharge'>) {
  const isSolo = useAppInfo((info) => info.isSolo);
  // Solo users always fill their own account; others do so only if the route asks for it. The
  // card, the least amount and the account type of the order all follow this one value.
  const isOwn = Boolean(isSolo || route.params?.isOwn);
  // Employees of a firm would see the firm's bills there, not their own.
  const seesOwnBill = usePermission(menuConfig.bill) && isSolo;
  // Matches one of the quick amounts, so that its tile is marked from the start.
  const [amount, setAmount] = useState('1000');
  const [checking, setChecking] = useState(false);
  const [paid, setPaid] = useState(false);
  const { write, writing } = useWrite();
  // Spans both waits, the look for WeChat and the writing of the order. It locks the amount and
  // keeps the button busy, so that no second order is started meanwhile.
  const ordering = checking || writing;
  const { leave } = useLeave();
  // Dismissing the success dialog also leaves the screen, so the same recharge isn't offered
  // again.
  const close = () => leave(navigation.goBack);

  const pay = async (payment: WechatPayment) => {
    // The order took long, and the user has left the screen.
    if (!navigation.isFocused()) return Toast.show('您已离开充值页面，充值未支付');
    try {
      await wechat.pay(payment);
    } catch {
      // Each rejection ends up here with the same message, and the screen stays as it was for
      // another try.
      return Toast.show('支付失败');
    }
    // Comes before the check of the focus, so balances are reloaded even if the user has moved on
    // to another screen.
    emitRefresh('mine');
    if (navigation.isFocused()) setPaid(true);
    else Toast.show('充值支付成功');
  };
  const order = async () => {
    const totalFee = amountIn(amount);
    // The least amount depends on the account: 800 is accepted for the user's own, but refused for
    // a company with a message that names 1000.
    const least = isOwn ? 500 : 1000;
    // Has to come before the comparison, so that input without a usable number is called invalid
    // and not too small.
    if (!totalFee) return Toast.show('请输入合法的金额');
    if (totalFee < least) return Toast.show(`充值金额不得少于${least}`);
    Keyboard.dismiss();
    setChecking(true);
    // A failed look counts as not installed. As the rejection is caught here, the next line always
    // runs and the button can't stay busy.
    const isInstalled = await wechat.isInstalled().catch(() => false);
    setChecking(false);
    if (!isInstalled) return Toast.show('未检测到微信！');
    const accountType = isOwn ? accountTypes.personal : accountTypes.company;
    const params = { tradeType: 2, accountType, totalFee, transactionType: coinTransactions.recharge } as const;
    // `pay` receives the answer of the write as its payment, so WeChat isn't opened unless the
    // order was accepted.
    write({ fetchName: 'wechatRecharge', params, success: pay });
  };

  return (
    <Page backgroundColor={colors.bg}>
      <Header title="充值Tesmora币" goBack={navigation.goBack} />
      <ScrollView style={styles.page} contentContainerStyle={styles.content} keyboardDismissMode="on-drag">
        <AccountCard isOwn={isOwn} />
        <View pointerEvents={ordering ? 'none' : 'auto'}>
          <RechargeAmount amount={amount} onChange={setAmount} isOwn={isOwn} />
        </View>
        <Card apart style={styles.method}>
          <Txt bold style={styles.title}>
            支付方式
          </Txt>
          <PayMethodRow method="wechat" selected />
        </Card>
      </ScrollView>
      <FootBar style={styles.bar}>
        <Button
          square
          size="large"
          label={`充值${amount || 0}，确认并支付`}
          disabled={!amount}
          busy={ordering}
          onPress={order}
        />
      </FootBar>
      <PayResult paid visible={paid} onClose={close}>
        <PayResultText title="恭喜您支付成功~" text={seesOwnBill ? '可在【消费记录】中查询支付详情' : undefined} />
      </PayResult>
    </Page>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { paddingTop: 10, paddingBottom: 20 },
  method: { padding: 14 },
  title: { marginBottom: 6 },
  bar: { paddingHorizontal: spacings.page, paddingVertical: 12 },
});
