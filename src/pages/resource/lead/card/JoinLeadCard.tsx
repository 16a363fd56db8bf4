/*
 * Fills the common frame for a request to join, with the phone standing in for a missing name. The
 * wanted city goes into the tips, because the city beside the name tells where the phone is
 * registered.
 */
import { JoinType } from '@/api/record/resource/leadKinds';
import type { LeadCardProps } from '../LeadCardProps';
import { ResourceCardFrame } from '../ResourceCardFrame';
import { CompanyLine } from './CompanyLine';
import { channelOf } from './channelOf';

/** A firm that asks for a franchise. */
export function JoinLeadCard({ title, type, keyType, poolNo, info, isPlatform, ...props }: LeadCardProps) {
  // A code that `JoinType` does not know is shown as it came, and a missing one as a dash.
  const { joinType } = info;
  return (
    <ResourceCardFrame
      title={title}
      params={{ type, keyType, relatedNo: info.joinNo, poolNo }}
      name={info.name || info.phone}
      cityName={info.phoneLocation || '归属'}
      color="#1900FF"
      time={`填写：${info.createTime || '—'}`}
      icons={channelOf(info, ['mobile', 'baidu'])}
      tips={`意向城市：${info.cityCodeName || '—'}`}
      subTips={`广告入口：${JoinType[Number(joinType)] ?? (joinType || '—')}`}
      transfer={props.transfer}
      callback={props.callback}
      relevanceId={props.relevanceId}
    >
      <CompanyLine lead={info} isPlatform={isPlatform} />
    </ResourceCardFrame>
  );
}
