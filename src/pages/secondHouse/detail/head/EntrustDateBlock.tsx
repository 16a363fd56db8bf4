/*
 * Shows the price's last change, the metro line and the entrust date of a listing, with buttons
 * for the logs behind them. The change is worked out by the caller and only worded here. The date
 * can be set to the present moment, after a confirmation, by writing to the listing. No copy of
 * the date is kept, so a new one shows once the caller passes a changed listing.
 */
import { useNavigation } from '@react-navigation/native';
import dayjs from 'dayjs';
import ChartLine from 'lucide-react-native/icons/chart-line';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import Copy from 'lucide-react-native/icons/copy';
import History from 'lucide-react-native/icons/history';
import SquarePen from 'lucide-react-native/icons/square-pen';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { transactionTypes } from '@/api/record/secondHouse/secondHouse';
import type { LoggedField } from '@/api/record/secondHouse/secondHouseLog';
import { Toast } from '@/api/toast';
import { notYet } from '@/components/ui/notYet';
import type { Navigation } from '@/components/ui/screen/route';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';
import { copyText } from '@/platform/clipboard';
import { useConfirm } from '@/store/useConfirm';
import { useWrite } from '@/store/useWrite';
import { useListingRight } from '../../useListingRight';
import { IconButton } from '../IconButton';
import type { ToldListing } from '../toldListing';

interface EntrustDateBlockProps {
  listing: ToldListing;
  /** By how much the price has last changed. */
  change: number;
}

/** The last change of the price, and the date on which the owner asked for the sale. */
export function EntrustDateBlock({ listing, change }: EntrustDateBlockProps) {
  const { secondHouseNo, entrustDate } = listing;
  const navigation = useNavigation<Navigation>();
  // Governs only the button that updates the date; the log and the copy button stay for everyone.
  const mayUpdate = useListingRight('entrustDate');
  const confirm = useConfirm();
  const { write, writing } = useWrite();
  // A listing offered for both sale and rent counts as a sale here, so its change is given in 万元
  // and its log is that of salePriceSum. A change of -19.5 then reads "下降19.5万元", while 200 on a
  // pure rental reads "上升200元".
  const isRent = Number(listing.transactionType) === transactionTypes.rent;

  // The buttons differ only in the field by which the log is narrowed.
  const openLog = (fieldName: LoggedField) =>
    navigation.push('OperateLog', { fetchName: 'SHEditLog', fieldName, secondHouseNo });
  // Nothing is written unless the user agrees. The time is read after the answer, so it is the
  // moment of agreeing and not that of the first press. It is the device's local time, as dayjs()
  // formats it. While the write runs, writing disables the button, which keeps a second press from
  // sending another update.
  const update = async () => {
    const message = '是否把委托日期更新为今天的当前时间？';
    if (!(await confirm({ title: '更新委托时间', message, okText: '更新' }))) return;
    write({
      fetchName: 'updateSecondHouse',
      params: { secondHouseNo, entrustDate: dayjs().format('YYYY-MM-DD HH:mm:ss') },
    });
  };
  // Copies the whole number, although the button shows only its last 8 characters.
  const copy = () => {
    copyText(secondHouseNo);
    Toast.show('复制成功');
  };

  return (
    <View style={styles.block}>
      {change !== 0 && (
        <Line label="近期总价">
          <Txt size={12} color={change > 0 ? 'warning' : 'primary'}>
            {change > 0 ? '上升' : '下降'}
            {Math.abs(change)}
            {isRent ? '元' : '万元'}
          </Txt>
          <IconButton
            icon={History}
            label="价格记录"
            onPress={() => openLog(isRent ? 'rentPriceSum' : 'salePriceSum')}
          />
          <IconButton icon={ChartLine} label="价格走势" onPress={notYet} />
        </Line>
      )}
      <Line label="地铁信息：">
        <Txt size={12} color="c9">
          —
        </Txt>
        <ChevronRight size={12} color={colors.c9} />
      </Line>
      <Line label="委托时间：">
        <Txt size={12} color={entrustDate ? 'c3' : 'c9'}>
          {entrustDate || '—'}
        </Txt>
        {mayUpdate && <IconButton icon={SquarePen} label="更新委托时间" disabled={writing} onPress={update} />}
        <IconButton icon={History} label="委托记录" onPress={() => openLog('entrustDate')} />
        <Touch accessibilityLabel="复制房源编号" hitSlop={10} style={styles.number} onPress={copy}>
          <Txt size={10} color="c9">
            {secondHouseNo.slice(-8)}
          </Txt>
          <Copy size={12} color={colors.c9} />
        </Touch>
      </Line>
    </View>
  );
}

/**
 * One captioned line; the children follow the label in the same wrapping row.
 */
const Line = ({ label, children }: { label: string; children: ReactNode }) => (
  <View style={styles.line}>
    <Txt size={12} color="c9">
      {label}
    </Txt>
    {children}
  </View>
);

/**
 * The automatic left margin takes up the free space, which moves the listing's number to the right
 * end of its line.
 */
const styles = StyleSheet.create({
  block: { gap: 10 },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  number: { flexDirection: 'row', alignItems: 'center', gap: 4, marginLeft: 'auto' },
});
