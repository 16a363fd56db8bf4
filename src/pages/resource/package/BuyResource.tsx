/*
 * Lets the user pick a package and a way to pay, then buys it in steps that each read the offers
 * afresh. `start` checks the choice, `buy` fetches the offer as it is now, `ask` has the user
 * confirm it, and `buy` runs again before `pay` sends the order. An offer that changed in between
 * goes back to `ask`, so what is paid is what was agreed to. The outcome is shown in a result
 * sheet, or as a toast if the screen is no longer in front.
 */
import { Image } from 'expo-image';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { isUnanswered } from '@/api/failureText';
import type { ResourcePackageConfig } from '@/api/record/resource/packages';
import { request } from '@/api/request';
import { Toast } from '@/api/toast';
import { toMoney } from '@/api/value/format';
import { sameContent } from '@/api/value/sameContent';
import { useRecord } from '@/components/record/useRecord';
import { useLateSignal } from '@/components/record/useRecordChange';
import { WhenLoaded } from '@/components/record/WhenLoaded';
import { Button } from '@/components/ui/button/Button';
import { Card } from '@/components/ui/Card';
import { useSheet } from '@/components/ui/dialog/useSheet';
import { FloatingBack } from '@/components/ui/screen/leave/FloatingBack';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';
import { useConfirm } from '@/store/useConfirm';
import { useWrite } from '@/store/useWrite';
import { PayMethodRow } from '../coins/PayMethodRow';
import { PayResult, PayResultText } from '../coins/PayResult';
import { BuyResourceHeader } from './BuyResourceHeader';
import { PackageBuyBar } from './PackageBuyBar';
import { PackageCards } from './PackageCards';
import { bySize } from './scopeGroups';

/** The leads of a package are counted a moment after it is paid. */
const countedAfter = 500;

/** The company buys leads, in packages, with its coins. */
export function BuyResource({ navigation }: ScreenProps<'BuyResource'>) {
  const record = useRecord({ fetchName: 'resourcePackageInfo', translateKeys: ['companyBean|mainCityCode'] });
  useLateSignal('mine', countedAfter, record.refresh);
  // Holds the id and not the offer, so that after a refresh `current` has the new content of the
  // same package.
  const [chosen, setChosen] = useState<string>();
  const [method, setMethod] = useState<'wechat' | 'balance'>('wechat');
  const [checking, setChecking] = useState(false);
  // Keeps the offer that was tried, which `payAgain` needs after a failure.
  const result = useSheet<{ paid: boolean; offer: ResourcePackageConfig }>();
  const confirm = useConfirm();
  const { write, writing } = useWrite();

  const { resourcePackageConfigBeanList: offers = [], payAccountBalanceDTO } = record.data ?? {};
  // Offers without a price or a number of leads can't be bought.
  const sorted = bySize(offers.filter(({ price, resourceNum }) => price !== undefined && resourceNum !== undefined));
  // Without a choice, or when the chosen id is gone from the list, the first offer counts as
  // chosen. It is undefined only if nothing can be bought or the data isn't there yet.
  const current = sorted.find(({ id }) => id === chosen) ?? sorted[0];

  const pay = (offer: ResourcePackageConfig) =>
    write({
      fetchName: 'resourcePackageBuy',
      params: { resourcePackageConfigId: offer.id },
      success() {
        // Puts the choice back to the first offer.
        setChosen(undefined);
        if (navigation.isFocused()) result.open({ paid: true, offer });
        else Toast.show('资源包支付成功');
      },
      fail(failure) {
        // Without an answer it isn't known whether the payment went through, so only the message
        // is shown and not the sheet with its button to pay again.
        if (isUnanswered(failure) || !navigation.isFocused()) Toast.show(failure.message);
        else result.open({ paid: false, offer });
      },
    });
  /** Pays an offer as the user has agreed to it, and asks if it is another by now. */
  const buy = (wanted: ResourcePackageConfig, isAgreed = false) => {
    // Keeps the buy button busy during the check; `writing` does so for the payment itself.
    setChecking(true);
    request({
      fetchName: 'resourcePackageInfo',
      isRead: true,
      success({ resourcePackageConfigBeanList: now = [] }) {
        const offer = now.find(({ id }) => id === wanted.id);
        // Say the user agreed to 50 leads for 100 and the price is 120 by now: the contents
        // differ, so `ask` shows 120, and only a new consent calls `buy` again. The first call,
        // from `start`, has `isAgreed` false and so leads to `ask` even if nothing changed.
        if (isAgreed && sameContent(offer, wanted)) pay(wanted);
        else void ask(offer);
      },
      final: () => setChecking(false),
    });
  };
  const ask = async (offer?: ResourcePackageConfig) => {
    // Stands before the focus check, so the list is brought up to date even if the user has left
    // the screen.
    if (!sameContent(offer, current)) record.refresh();
    // Keeps the question from popping up over another screen; the purchase then ends here without
    // a payment.
    if (!navigation.isFocused()) return;
    if (!offer) return Toast.show('该套餐已下架，请重新选择');
    const message = `确认以【${offer.price}】元，购买【${offer.resourceNum}】条资源？`;
    if (await confirm({ title: '确认购买', message, okText: '购买', cancelText: '再想想' })) buy(offer, true);
  };
  // The method starts as `wechat`, which ends in a toast, so `buy` is reached only after the user
  // has switched to the balance.
  const start = () => {
    if (!current) return Toast.show('请选择套餐');
    if (method === 'wechat') return Toast.show('暂不支持微信支付');
    buy(current);
  };
  const { paid = false, offer } = result.about ?? {};
  // The user has confirmed this offer before, so it goes in as agreed. `buy` still reads it again
  // and asks anew if it has changed.
  const payAgain = () => {
    result.state.onClose();
    if (offer) buy(offer, true);
  };

  // The back button and the buy bar stand outside the scroll view, so they stay in place while the
  // content moves. After a payment `replace` takes this screen off the stack, and going back from
  // the leads doesn't return to it.
  return (
    <Page immersion backgroundColor={colors.bg}>
      <ScrollView style={styles.page} contentContainerStyle={styles.content}>
        <Image source={require('@/asset/img/pay/packages.svg')} contentFit="cover" style={styles.banner} />
        <BuyResourceHeader info={record.data} />
        <WhenLoaded record={record}>
          <PackageCards offers={sorted} current={current} onChoose={setChosen} />
          <Card apart style={styles.methods}>
            <Txt bold>付款方式</Txt>
            <PayMethodRow method="wechat" selected={method === 'wechat'} onPress={() => setMethod('wechat')} />
            <PayMethodRow
              method="balance"
              note={`余额：${toMoney(payAccountBalanceDTO?.companyBalance)}`}
              selected={method === 'balance'}
              onPress={() => setMethod('balance')}
            />
          </Card>
        </WhenLoaded>
      </ScrollView>
      <FloatingBack goBack={navigation.goBack} />
      <PackageBuyBar offer={current} buying={writing || checking} onBuy={start} />
      <PayResult modal paid={paid} {...result.state}>
        {paid ? (
          <>
            <PayResultText title={'恭喜您！\n支付成功，快去获客吧！'} text="可在【公司详情】查看资源余额" />
            <Button
              label="去获客"
              style={styles.step}
              onPress={() => navigation.replace('MainService', { screen: 'Cornucopia' })}
            />
          </>
        ) : (
          <>
            <PayResultText title="抱歉，支付失败，请重新支付" />
            <Button label="继续支付" style={styles.step} onPress={payAgain} />
            <Button label="取消" kind="link" style={styles.cancel} onPress={result.state.onClose} />
          </>
        )}
      </PayResult>
    </Page>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { paddingBottom: 20 },
  banner: { position: 'absolute', top: 0, left: 0, right: 0, height: 250 },
  methods: { padding: 14 },
  step: { marginTop: 20, marginHorizontal: 24 },
  cancel: { marginTop: 6 },
});
