/*
 * Lists a project's sale facts and some facts of its community in one card, with an edit link
 * whose action the caller supplies. Plain rows are made by `fact` and get a text or undefined. The
 * average price and the promotion status are made by `logged` instead, which puts a `Logged`
 * element in the row so that the value stands beside a link to its history.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import type { NewHouseDetail } from '@/api/record/newHouse/newHouseDetail';
import { knownAmount, measured } from '@/api/value/knownAmount';
import { InfoList, type InfoRow } from '@/components/list/InfoList';
import { DetailCard } from '@/components/record/detail/DetailCard';
import { areaRange } from '@/components/record/house/houseFacts';
import { EditLink } from '@/components/ui/button/EditLink';
import type { Navigation } from '@/components/ui/screen/route';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { deliveryMode } from './deliveryMode';

interface NewHouseBasicInfoCardProps {
  newHouseNo: string;
  house: NewHouseDetail;
  edit(): void;
}

/** What is sold, for how much, and how far the sale is. */
export function NewHouseBasicInfoCard({ newHouseNo, house, edit }: NewHouseBasicInfoCardProps) {
  // The delivery time feeds two rows: `deliveryMode` gets the full text, while the date row cuts
  // it at the first space.
  const { averagePrice, referencePrice, deliveryTime } = house;
  // Without the nested community its rows get undefined, where reading the fields directly would
  // throw.
  const community = house.hbResidentialQuarterBean ?? {};
  const area = areaRange(house);
  // Stays without a value when the price is unknown. The row therefore tests it before adding '约',
  // or the prefix would be joined to "undefined".
  const total = measured(referencePrice, '万/套起');
  // `Logged` needs a string, so an unknown price becomes "—元/㎡" and the link to its log stays
  // available.
  const priced = `${knownAmount(averagePrice) ?? '—'}元/㎡`;
  return (
    <DetailCard title="基础信息" right={<EditLink onPress={edit} />}>
      <InfoList
        paddingTop={0}
        paddingH={0}
        infos={[
          fact('新房别名', house.alias?.replaceAll('|', '、')),
          logged('参考均价', <Logged newHouseNo={newHouseNo} fieldName="averagePrice" text={priced} />),
          fact('参考总价', total && `约${total}`),
          fact('新房状态', house.sellStatusName),
          fact('交房选择', deliveryMode(deliveryTime)),
          fact('交房日期', deliveryTime?.split(' ')[0]),
          fact('物业类型', community.propertyTypeName),
          fact('建筑高度', community.buildHeightName),
          fact('户型面积', area && `${area}㎡`),
          fact('建筑面积', measured(community.buildArea, '㎡')),
          fact('装修情况', community.decorateTypeName),
          fact('标签', house.customerTagName),
          logged(
            '促销状态',
            <Logged newHouseNo={newHouseNo} fieldName="promotionStatus" text={house.ownPromotionStatusName || '—'} />,
          ),
        ]}
      />
    </DetailCard>
  );
}

/**
 * The label is also the row's key, so labels must differ within a list.
 */
const fact = (label: string, value?: string): InfoRow => ({ key: label, label, value, numberOfLines: 3 });
const logged = (label: string, renderValue: InfoRow['renderValue']): InfoRow => ({ key: label, label, renderValue });

interface LoggedProps {
  newHouseNo: string;
  /**
   * Goes to the log screen unchanged, so it names the logged field and not the one displayed: the
   * row for 'promotionStatus' shows `ownPromotionStatusName`.
   */
  fieldName: 'averagePrice' | 'promotionStatus';
  text: string;
}

/** A value with the link to its log. */
function Logged({ newHouseNo, fieldName, text }: LoggedProps) {
  // Taken from the hook, so the card needn't pass navigation down to its rows.
  const navigation = useNavigation<Navigation>();
  return (
    <View style={styles.logged}>
      <Txt style={styles.text}>{text}</Txt>
      <Touch
        accessibilityRole="link"
        hitSlop={10}
        onPress={() => navigation.push('OperateLog', { fetchName: 'newHouseLog', fieldName, newHouseNo })}
      >
        <Txt size={12} color="primary">
          查看记录
        </Txt>
      </Touch>
    </View>
  );
}

const styles = StyleSheet.create({
  // Cancels the padding of the list's rows, so that the link reaches the end of the card.
  logged: { flex: 1, flexDirection: 'row', alignItems: 'baseline', gap: 8, marginRight: -8 },
  text: { flex: 1 },
});
