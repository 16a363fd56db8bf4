/*
 * Draws the firm to which a seat is given: its heading, four totals for the whole firm, and who
 * made the assignment and when. All of it is drawn from the info prop, and nothing is written from
 * here.
 */
import { StyleSheet, View } from 'react-native';
import type { SeatDetail } from '@/api/record/call/seat';
import { InfoList } from '@/components/list/InfoList';
import { DetailCard } from '@/components/record/detail/DetailCard';
import { colors } from '@/components/ui/theme';
import { CompanyHead } from '../part/CompanyHead';
import { seatHolderOf } from '../part/companyLabels';
import { PersonLine } from '../part/PersonLine';

/** The firm that has a seat, and what the firm has in all. */
export function SeatCompanyCard({ info }: { info: SeatDetail }) {
  // Pairs of label and count. The label also serves as the list key, so labels must differ. A
  // missing count is shown as 0.
  const counts = [
    ['公司DID', 0],
    ['公司分机号', info.extCompanyNum],
    ['公司小号', info.pnCompanyNum],
    ['公司AI小号', info.waCompanyNum],
  ] as const;
  return (
    <DetailCard title="分配公司">
      <CompanyHead name={seatHolderOf(info)} note="示例：入驻时间：2021-12-11 至 2021-12-11" />
      <View style={styles.counts}>
        <InfoList infos={counts.map(([label, count]) => ({ key: label, label, value: count || 0, width: '50%' }))} />
      </View>
      <PersonLine person={info.operatorCompanyEmployeeInfo} label="分配时间：" time={info.distributeCompanyTime} />
    </DetailCard>
  );
}

const styles = StyleSheet.create({ counts: { borderWidth: 1, borderColor: colors.ce, borderRadius: 8 } });
