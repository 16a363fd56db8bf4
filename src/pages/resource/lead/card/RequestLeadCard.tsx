import type { LeadCardProps } from '../LeadCardProps';
import { LeadHouseRow } from '../LeadHouseRow';
import { ResourceCardFrame } from '../ResourceCardFrame';
import { CompanyLine } from './CompanyLine';
import { channelOf } from './channelOf';

interface RequestLeadCardProps extends LeadCardProps {
  /** Number of the request, which each kind keeps in another field. */
  relatedNo?: string;
  color: string;
  /** The person offers a house and doesn't look for one. */
  isOwner: boolean;
}

/** Somebody who told the firm what they offer or look for. */
export function RequestLeadCard({ title, type, keyType, poolNo, info, isPlatform, ...props }: RequestLeadCardProps) {
  return (
    <ResourceCardFrame
      title={title}
      params={{ type, keyType, relatedNo: props.relatedNo, poolNo }}
      name={info.phone}
      cityName={info.phoneLocation || info.cityCodeName}
      color={props.color}
      time={`填写：${info.createTime || '—'}`}
      icons={channelOf(info, ['mobile', 'baidu', 'wechat'])}
      hiddenTips
      // Single agents can't make listings of leads.
      hiddenAction={props.isSolo && props.isOwner}
      transToHouse={props.isOwner}
      transfer={props.transfer}
      callback={props.callback}
      relevanceId={props.relevanceId?.length ? props.relevanceId : info.secondHouseNo}
    >
      <LeadHouseRow lead={info} name={info.houseName || info.houseNoInfo?.name} />
      <CompanyLine lead={info} isPlatform={isPlatform} />
    </ResourceCardFrame>
  );
}
