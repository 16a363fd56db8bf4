/*
 * Shows the commission terms of a new house and, below them, one agency that sells it. The terms
 * come from the `house` passed in and are drawn at once, while the agency has a request of its own
 * and is added when that answers. The card and its link both open the screen with the agencies.
 */
import { useNavigation } from '@react-navigation/native';
import Building from 'lucide-react-native/icons/building-2';
import { StyleSheet, View } from 'react-native';
import type { CommissionTerms } from '@/api/record/newHouse/commission';
import { type EcSourceRecord, ecOrder } from '@/api/record/newHouse/ecSource';
import type { NewHouseDetail } from '@/api/record/newHouse/newHouseDetail';
import { InfoList } from '@/components/list/InfoList';
import { DetailCard } from '@/components/record/detail/DetailCard';
import { useRecord } from '@/components/record/useRecord';
import { MoreLink } from '@/components/ui/button/MoreLink';
import type { Navigation } from '@/components/ui/screen/route';
import { Txt } from '@/components/ui/Txt';
import { colors, radii } from '@/components/ui/theme';
import { useRefreshListener } from '@/store/useRefreshListener';
import { commissionTexts, termsOf } from '../agency/commissionTerms';
import { EcCompanyTexts } from '../agency/EcSourceCard';

/** What brokers earn with a project, and the first of the agencies that sell it. */
export function ECommerceSection({ house }: { house: NewHouseDetail }) {
  const navigation = useNavigation<Navigation>();
  const { newHouseNo = '' } = house;
  // Without a number there is nothing to ask for, so `fetchName` is undefined. The hook is still
  // called, since hooks can't be skipped between renders.
  const { data, refresh } = useRecord({
    fetchName: newHouseNo ? 'eCompanyList' : undefined,
    params: { newHouseNo, orders: ecOrder },
  });
  useRefreshListener('ecompany', refresh);
  // `ecOrder` goes with the request, so it has a say in which record comes first. Before the
  // answer, or with an empty list, this is undefined and the box is left out without a message.
  const source = data?.records?.[0];
  const open = () => navigation.push('ECompany', { id: newHouseNo });
  return (
    <DetailCard title="联系电商" right={<MoreLink onPress={open} />} onPress={open}>
      <Commission terms={termsOf(house)} />
      {source && <Source source={source} />}
    </DetailCard>
  );
}

function Commission({ terms }: { terms: CommissionTerms }) {
  // Three of the values are worked out by `commissionTexts`; the description is passed on as it
  // was written. The widths of the first two entries add up to 100%, so that they can share a
  // line.
  const { forwarding, range, rate } = commissionTexts(terms);
  return (
    <InfoList
      paddingTop={0}
      paddingH={0}
      infos={[
        { key: 'forwarding', label: '转发佣金', value: forwarding, width: '45%', numberOfLines: 2 },
        { key: 'range', label: '佣金', value: range, width: '55%', numberOfLines: 2 },
        { key: 'rate', label: '佣金比例', value: rate },
        { key: 'describe', label: '佣金表述', value: terms.commissionDescribe, numberOfLines: 3 },
      ]}
    />
  );
}

const Source = ({ source }: { source: EcSourceRecord }) => (
  <View style={styles.source}>
    <Txt size={12} color="c9">
      电商来源
    </Txt>
    <View style={styles.company}>
      <Building size={24} color={colors.primary} />
      <View style={styles.texts}>
        <EcCompanyTexts company={source} />
      </View>
    </View>
  </View>
);

const styles = StyleSheet.create({
  source: { gap: 8, padding: 10, borderWidth: 1, borderColor: colors.ce, borderRadius: radii.card },
  company: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  texts: { flex: 1, gap: 6 },
});
