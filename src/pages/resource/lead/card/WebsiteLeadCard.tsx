/*
 * Draws the card of somebody who signed in, with the site, the last login and how often the lead
 * was taken. The last login falls back to the creation time, and the city is hidden.
 */
import { partsOf } from '@/api/value/partsOf';
import { platformName } from '@/api/value/platformName';
import { TagList } from '@/components/ui/tag/TagList';
import type { LeadCardProps } from '../LeadCardProps';
import { LeadHouseRow } from '../LeadHouseRow';
import { ResourceCardFrame } from '../ResourceCardFrame';
import { CompanyLine } from './CompanyLine';
import { channelOf } from './channelOf';

/** Somebody who signed in on one of the firm's sites. */
export function WebsiteLeadCard({ title, type, keyType, poolNo, info, isPlatform, ...props }: LeadCardProps) {
  const { relevanceId, transferCount } = props;
  const site = info.domainAlias || platformName(info.application) || 'Quorvel网m站';
  // `relevanceId` may be one string or a list, and one string may join several numbers; both forms
  // end up as one flat list.
  const numbers = [relevanceId].flat().flatMap((joined) => partsOf(joined));
  // `??` keeps a known count of 0. `addToLead` sets `transferCount` just for a single agent's
  // shared leads; for others the non-empty numbers are counted, so `['KY9']` gives 1.
  const taken = transferCount ?? numbers.filter(Boolean).length;
  return (
    <ResourceCardFrame
      title={title}
      params={{ type, keyType, relatedNo: info.customerNo, poolNo }}
      name={info.phone}
      avatar={info.profilePhoto}
      hiddenCity
      color="#0033FF"
      time={`最近登录：${info.loginLastTime || info.createTime || '—'}`}
      icons={channelOf(info)}
      hiddenTips
      transfer={props.transfer}
      callback={props.callback}
      relevanceId={relevanceId}
    >
      <TagList small tags={['登录', site, `被转次数:${taken}`]} />
      <CompanyLine lead={info} isPlatform={isPlatform} />
      <LeadHouseRow lead={info} />
    </ResourceCardFrame>
  );
}
