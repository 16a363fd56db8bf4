/*
 * Draws the card of an appointment: who made it, when, through which channel, its type and the
 * house it is about. For a single agent's shared lead it also tells how many of the shares are
 * used. The company in `info` may come from the pool's entry, which `addToLead` copies into the
 * detail for this kind, '2-0'.
 */
import Share2 from 'lucide-react-native/icons/share-2';
import { StyleSheet, View } from 'react-native';
import { AppointType } from '@/api/record/resource/leadKinds';
import { transactionTypes } from '@/api/record/secondHouse/secondHouse';
import { TagList } from '@/components/ui/tag/TagList';
import { IconPill } from '../IconPill';
import type { LeadCardProps } from '../LeadCardProps';
import { LeadHouseRow } from '../LeadHouseRow';
import { ResourceCardFrame } from '../ResourceCardFrame';
import { CompanyLine } from './CompanyLine';
import { channelOf } from './channelOf';

/** Somebody who made an appointment on one of the firm's sites. */
export function SubscribeLeadCard({ title, type, keyType, poolNo, info, isPlatform, ...props }: LeadCardProps) {
  const { houseNo, houseNoInfo, appointmentType } = info;
  const { transferCount, changeTotalNum } = props;
  // Needs a total other than 0, since the pill reads like '1/3'. The result may be 0 or NaN, hence
  // the `Boolean` around it below: React Native fails on a bare number outside a text element.
  const isShared = props.isSolo && Number(props.shareFlag) && Number(changeTotalNum);
  // Both conditions must hold. A community number such as 'RD1', which `addToLead` may put into
  // `houseNo`, doesn't match the prefix, so the row gets no `kind`.
  const isFlatToLet = houseNo?.startsWith('SH') && Number(houseNoInfo?.transactionType) === transactionTypes.rent;
  // The share pill sits in the row of the appointment type and is left out with it. A type code
  // without a name in `AppointType` is shown as it is.
  return (
    <ResourceCardFrame
      title={title}
      params={{ type, keyType, relatedNo: info.appointmentNo, poolNo }}
      name={info.customerName || info.phone}
      avatar={info.profilePhoto}
      cityName={info.phoneLocation || info.cityCodeName}
      color="#FF6600"
      time={`预约：${info.appointmentTime || '—'}`}
      icons={channelOf(info, ['mobile', 'baidu', 'wechat', 'pc', 'alipay'])}
      hiddenTips
      transfer={props.transfer}
      callback={props.callback}
      relevanceId={props.relevanceId}
    >
      {Boolean(appointmentType) && (
        <View style={styles.row}>
          {Boolean(isShared) && (
            <IconPill icon={Share2} label="共享" text={`${transferCount || 0}/${changeTotalNum}`} />
          )}
          <TagList small tags={[AppointType[Number(appointmentType)] ?? String(appointmentType)]} />
        </View>
      )}
      <CompanyLine lead={info} isPlatform={isPlatform} />
      <LeadHouseRow lead={info} kind={isFlatToLet ? '租房' : undefined} />
    </ResourceCardFrame>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', gap: 8 } });
