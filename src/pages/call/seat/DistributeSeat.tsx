/*
 * Builds one order from two pieces of state, a firm and a number of seats, and sends both in a
 * single write. For the platform's staff the firm starts out undefined and comes from the picker
 * modal; for a firm it is derived from the user's own info on each render. Until there is a firm,
 * the page offers just the row that opens the picker. The count lives here and is handed down to
 * the purchase card, so that the button's handler can read it.
 */
import ArrowLeftRight from 'lucide-react-native/icons/arrow-left-right';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { CompanyRecord } from '@/api/record/organization/company';
import { Toast } from '@/api/toast';
import { ChoiceRow } from '@/components/form/ChoiceRow';
import { CompanyPickerModal } from '@/components/picker/organization/CompanyPickerModal';
import { CardButton } from '@/components/record/detail/DetailCard';
import { Button } from '@/components/ui/button/Button';
import { Card } from '@/components/ui/Card';
import { Header } from '@/components/ui/screen/Header';
import { useLeave } from '@/components/ui/screen/leave/useLeave';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { colors, spacings } from '@/components/ui/theme';
import { useAppInfo } from '@/store/useAppInfo';
import { useWrite } from '@/store/useWrite';
import { CompanyHead } from './part/CompanyHead';
import { PayableCard, PaymentMethodCard, SeatPurchaseCard } from './SeatPurchase';

/** More seats: the platform gives them to a firm, a firm buys them for itself. */
export function DistributeSeat({ navigation }: ScreenProps<'DistributeSeat'>) {
  const { isPlatform, userInfo } = useAppInfo();
  // Confirming the picker with an empty selection sets this back to undefined, which brings back
  // the choice row and removes the button.
  const [chosen, setChosen] = useState<CompanyRecord>();
  const [choosing, setChoosing] = useState(false);
  const [count, setCount] = useState(1);
  const { write, writing } = useWrite();
  const { leave, leaving } = useLeave();
  // Stays true from the start of the write until the page has left, so the cards ignore touches
  // and the button shows busy during both phases, and the same order isn't sent twice.
  const buying = writing || leaving;

  const { companyId = '', companyName: name = '', logo } = userInfo;
  // Shaped like a picked company, so that the code below needn't tell the two cases apart. A logo
  // that isn't a string is dropped.
  const own: CompanyRecord = { companyId, name, logo: typeof logo === 'string' ? logo : undefined };
  const company = isPlatform ? chosen : own;
  // The check for a firm satisfies the type; the button that calls this is rendered just when
  // there is one.
  const distribute = () =>
    company &&
    write({
      fetchName: 'distributeSeat',
      params: { count, companyId: company.companyId },
      success() {
        Toast.show('操作成功');
        leave(navigation.goBack);
      },
    });

  return (
    <Page backgroundColor={colors.bg}>
      <Header title="分配坐席" goBack={navigation.goBack} />
      <ScrollView contentContainerStyle={styles.content}>
        {company ? (
          <View pointerEvents={buying ? 'none' : 'auto'}>
            <Card apart>
              <CompanyHead logo={company.logo} name={company.name} note="示例：公司免费个数:10；还剩余个数:2">
                {isPlatform && <CardButton icon={ArrowLeftRight} label="更换公司" onPress={() => setChoosing(true)} />}
              </CompanyHead>
            </Card>
            <SeatPurchaseCard count={count} setCount={setCount} />
            <PayableCard />
            <PaymentMethodCard />
          </View>
        ) : (
          <ChoiceRow label="选择分配公司" onPress={() => setChoosing(true)} />
        )}
      </ScrollView>
      {company && (
        <View style={styles.foot}>
          <Button
            label={isPlatform ? '确认并分配' : '确认并购买'}
            size="large"
            busy={buying}
            onPress={distribute}
            style={!buying && styles.button}
          />
        </View>
      )}
      <CompanyPickerModal visible={choosing} onClose={setChoosing} onConfirm={([first]) => setChosen(first)} />
    </Page>
  );
}

/**
 * The foot floats over the scrolled content. The bottom padding of 110 less the foot's offset of
 * 38 leaves 72 for the button, so the last card can be scrolled clear of it.
 */
const styles = StyleSheet.create({
  content: { paddingTop: spacings.card, paddingBottom: 110 },
  foot: { position: 'absolute', left: 38, right: 38, bottom: 38 },
  button: { boxShadow: '0 4px 12px rgba(0, 144, 255, 0.3)' },
});
