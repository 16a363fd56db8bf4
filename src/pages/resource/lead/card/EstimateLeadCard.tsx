/*
 * Builds the card of a valuation: it gathers the known facts of the house into one line and puts
 * the house's name and the source below it. The lead can become a listing, but a single agent is
 * not offered this.
 */
import { StyleSheet, View } from 'react-native';
import { measured } from '@/api/value/knownAmount';
import { platformName } from '@/api/value/platformName';
import { Txt } from '@/components/ui/Txt';
import { TagList } from '@/components/ui/tag/TagList';
import { colors } from '@/components/ui/theme';
import type { LeadCardProps } from '../LeadCardProps';
import { ResourceCardFrame } from '../ResourceCardFrame';
import { channelOf } from './channelOf';

/** Somebody who had a house valued. Examples stand where the pool knows nothing of it. */
export function EstimateLeadCard({ title, type, keyType, poolNo, info, ...props }: LeadCardProps) {
  const { areaCodeName, businessCodeName, houseArea, saleFloorPriceSum, roomlayout, application } = info;
  // '3-2' gives "3室2厅" and '3' gives "3室"; a missing layout leaves both undefined and adds
  // nothing.
  const [rooms, halls] = roomlayout?.split('-') ?? [];
  const price = measured(saleFloorPriceSum, '万');
  // Empty facts are dropped before joining, so a bar stands only between two known ones. If none
  // is left, the line falls back to the example.
  const facts = [
    [areaCodeName, businessCodeName].filter(Boolean).join('-'),
    measured(houseArea, '㎡'),
    price && `理想价${price}`,
    rooms && `${rooms}室${halls ? `${halls}厅` : ''}`,
  ].filter(Boolean);
  // No `relatedNo` is passed, so the page and the transfer find this lead by `keyType` and
  // `poolNo`. `channelOf` is asked only when there is an `application`; otherwise the mobile site
  // is taken as the channel.
  return (
    <ResourceCardFrame
      title={title}
      params={{ type, keyType, poolNo }}
      name={info.phone}
      cityName={info.phoneLocation || info.cityCodeName}
      color="#FF8800"
      time={`填写：${info.createTime || '—'}`}
      icons={application ? channelOf(info) : ['m']}
      tips={facts.join(' | ') || '示例：工业园区-湖东 | 89㎡ | 理想价320万 | 3室2厅'}
      hiddenAction={props.isSolo}
      transToHouse
      transfer={props.transfer}
      callback={props.callback}
      relevanceId={props.relevanceId}
    >
      <View style={styles.row}>
        <Txt size={12} bold color="primary" numberOfLines={1} style={styles.house}>
          {info.houseName || '示例：湖畔花园'}
        </Txt>
        <TagList small tags={[info.domainAlias || platformName(application) || 'Tesmora网m站']} />
      </View>
    </ResourceCardFrame>
  );
}

/**
 * The limited width cuts a long name short, which leaves room for the tag beside it.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  house: {
    maxWidth: 102,
    paddingHorizontal: 6,
    paddingVertical: 3,
    borderRadius: 6,
    backgroundColor: colors.bg3,
    overflow: 'hidden',
  },
});
