/*
 * Shows a customer's demands as a grid of icons, and below it their preferred surroundings and a
 * list of where they came from. `demands` supplies kind and text of each tile, the icon is looked
 * up by kind, and the form of the text decides how it is fitted. `rowsOf` builds the list and
 * leaves out what isn't known. The component keeps no state; editing happens on another page,
 * whose button depends on `editable`.
 */
import { useNavigation } from '@react-navigation/native';
import type { LucideIcon } from 'lucide-react-native';
import Banknote from 'lucide-react-native/icons/banknote';
import BedDouble from 'lucide-react-native/icons/bed-double';
import Building2 from 'lucide-react-native/icons/building-2';
import CreditCard from 'lucide-react-native/icons/credit-card';
import HandCoins from 'lucide-react-native/icons/hand-coins';
import KeyRound from 'lucide-react-native/icons/key-round';
import Lightbulb from 'lucide-react-native/icons/lightbulb';
import Paintbrush from 'lucide-react-native/icons/paintbrush';
import Ruler from 'lucide-react-native/icons/ruler';
import SquarePen from 'lucide-react-native/icons/square-pen';
import TrainFront from 'lucide-react-native/icons/train-front';
import Trees from 'lucide-react-native/icons/trees';
import Wallet from 'lucide-react-native/icons/wallet';
import { StyleSheet, View } from 'react-native';
import type { CustomerDetail } from '@/api/record/customer/customerDetail';
import { InfoList, type InfoRow } from '@/components/list/InfoList';
import { DetailCard } from '@/components/record/detail/DetailCard';
import { WebLink } from '@/components/ui/button/WebLink';
import { FitTxt } from '@/components/ui/FitTxt';
import { Grid } from '@/components/ui/Grid';
import type { Navigation } from '@/components/ui/screen/route';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';
import { ChannelIcons } from './ChannelIcons';
import { type DemandKind, demands, leadKindNames } from './demands';

/**
 * Typed by `DemandKind`, so a kind added in `demands` doesn't compile until it has an icon here.
 */
const icons: Record<DemandKind, LucideIcon> = {
  downPayment: HandCoins,
  handingOver: KeyRound,
  propertyType: Building2,
  reasons: Lightbulb,
  budget: Wallet,
  rent: Banknote,
  size: Ruler,
  layout: BedDouble,
  payMethod: CreditCard,
  traffic: TrainFront,
  decorate: Paintbrush,
};

/**
 * Tells figures from words by the first character. "90-120㎡" starts with a digit and goes to
 * `FitTxt`; "精装" doesn't and may wrap to two lines. A text that starts with a bracket counts as
 * words too.
 */
const figure = /^[\d/]/;
/** A word joiner: no line breaks between an amount and its unit. */
const joiner = '\u2060';

/** What the customer looks for and where they came from. */
export function CustomerInfoSection({ customer, editable }: { customer: CustomerDetail; editable: boolean }) {
  const navigation = useNavigation<Navigation>();
  // Without a name for the surroundings their whole line is left out. Otherwise the separators "、"
  // are shown as ";".
  const { myCustomerNo, peripheralPreferencesName } = customer;
  return (
    <DetailCard
      title="客户信息"
      right={
        editable && (
          <Touch
            hitSlop={10}
            accessibilityLabel="编辑客户信息"
            onPress={() => navigation.push('CustomerBacisInfo', { id: myCustomerNo })}
          >
            <SquarePen size={18} color={colors.primary} />
          </Touch>
        )
      }
    >
      <View style={styles.line} />
      <Grid
        columns={4}
        gutter={10}
        marginB={10}
        items={demands(customer).map(({ kind, text }) => {
          // The joiner matters for texts that may wrap: in "(100-200)万" it goes between the
          // bracket and "万", so that the unit can't slip alone to the second line. `replace` with
          // a string changes the first match only. Texts for `FitTxt` don't get it.
          const Icon = icons[kind];
          return (
            <View key={kind} style={styles.tile}>
              <Icon size={20} color={colors.primary} />
              {figure.test(text) ? (
                <FitTxt size={12}>{text}</FitTxt>
              ) : (
                <Txt size={12} numberOfLines={2} style={styles.text}>
                  {text.replace(')万', `)${joiner}万`)}
                </Txt>
              )}
            </View>
          );
        })}
      />
      {peripheralPreferencesName && (
        <View style={styles.surroundings}>
          <Trees size={18} color={colors.primary} />
          <Txt style={styles.shrink}>{peripheralPreferencesName.replaceAll('、', ';')}</Txt>
        </View>
      )}
      <InfoList infos={rowsOf(customer)} paddingTop={0} paddingH={0} />
    </DetailCard>
  );
}

/**
 * Lists the origin of the customer and other remarks, in the order of the array below. Each `key`
 * is both the identity and the visible label of its row, so the keys must be unique.
 */
function rowsOf(customer: CustomerDetail): InfoRow[] {
  const { promotionSource, application, domainAlias, url, sourceKvName, keyType, remarks } = customer;
  // `value` is needed even where `renderValue` draws the content, because it decides whether the
  // row is kept. The fallbacks to an empty string satisfy the type of `channels`; a row that uses
  // one has no value and is dropped before it is shown.
  const rows: InfoRow[] = [
    { key: '投放渠道', value: promotionSource, renderValue: <ChannelIcons channels={promotionSource ?? ''} /> },
    { key: '来源渠道', value: application, renderValue: <ChannelIcons channels={application ?? ''} /> },
    { key: '网站', value: domainAlias, width: '50%' },
    { key: '入口', value: url, width: '50%', renderValue: url && <WebLink url={url} failed="打开失败" /> },
    { key: '来源', value: sourceKvName, width: '50%' },
    { key: '租房要求', value: customer.rentalRequirementsName, width: '50%' },
    { key: '资源类型', value: keyType && leadKindNames(keyType) },
    { key: '备注', value: remarks, numberOfLines: 5 },
  ];
  // Filters first, so a customer with just a `domainAlias` and `remarks` gets two rows, not eight
  // with gaps. The label is copied from the key here to save writing each name twice.
  return rows.filter(({ value }) => value).map((row) => ({ ...row, label: row.key }));
}

/**
 * `shrink` lets a long text wrap beside its icon instead of running past the edge of the row.
 */
const styles = StyleSheet.create({
  line: { height: 1, backgroundColor: colors.cf6 },
  text: { textAlign: 'center' },
  tile: { alignItems: 'center', gap: 6 },
  surroundings: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  shrink: { flexShrink: 1 },
});
