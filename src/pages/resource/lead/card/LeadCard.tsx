/*
 * Picks the card component for a lead's `keyType` and hands it the lead's fields as
 * `LeadCardProps`. Settings shared by a list are spread first, then what `resourceTypes` holds for
 * the kind, then the lead's own values, so a later one wins. What a card reports through
 * `callback` goes out as a `cornucopia` signal with the lead's id and the fields from `madeInto`.
 */
import type { ComponentType } from 'react';
import { StyleSheet } from 'react-native';
import type { CornucopiaItem } from '@/api/record/resource/lead';
import { isLeadKind, type LeadKind, resourceTypes } from '@/api/record/resource/leadKinds';
import { Txt } from '@/components/ui/Txt';
import { emitRefresh } from '@/store/emitRefresh';
import type { LeadCardProps } from '../LeadCardProps';
import { madeInto } from '../leadRows';
import { CalledLeadCard } from './CalledLeadCard';
import { CallLeadCard } from './CallLeadCard';
import { EstimateLeadCard } from './EstimateLeadCard';
import { JoinLeadCard } from './JoinLeadCard';
import { RentLeadCard } from './RentLeadCard';
import { ResourceLeadCard } from './ResourceLeadCard';
import { SaleLeadCard } from './SaleLeadCard';
import { SubscribeLeadCard } from './SubscribeLeadCard';
import { WebsiteLeadCard } from './WebsiteLeadCard';

/**
 * Keys are type and subtype as `addToLead` joins them, and `Record<LeadKind, …>` makes the
 * compiler demand a card for every kind. Where two kinds share a card, that card tells them apart
 * by `props.type`.
 */
const cards: Record<LeadKind, ComponentType<LeadCardProps>> = {
  '1-1': CallLeadCard,
  '1-2': CalledLeadCard,
  '2-0': SubscribeLeadCard,
  '3-0': WebsiteLeadCard,
  '4-0': ResourceLeadCard,
  '5-0': JoinLeadCard,
  '6-0': SaleLeadCard,
  '7-0': SaleLeadCard,
  '8-0': RentLeadCard,
  '9-0': RentLeadCard,
  '10-0': EstimateLeadCard,
};

/** What is the same for all leads of a list; `unlock` is told which one. */
export interface LeadListProps
  extends Pick<
    LeadCardProps,
    | 'isSolo'
    | 'isPlatform'
    | 'forbidWatchResource'
    | 'forbidUnLock'
    | 'showSuspectNum'
    | 'diff'
    | 'transfer'
    | 'related'
  > {
  unlock?(lead: CornucopiaItem): void;
}

/** A lead of any kind. What becomes of it is told by the signal `cornucopia`, from which each list merges its own row. */
export function LeadCard({ lead, unlock, ...list }: LeadListProps & { lead: CornucopiaItem }) {
  const { id, keyType, detail = {} } = lead;
  // Also narrows `keyType` for the lookup below: without a card for the key, React would be given
  // undefined as a component and throw.
  if (!isLeadKind(keyType))
    return (
      <Txt color="c9" style={styles.unknown}>
        未知类型：{keyType}
      </Txt>
    );
  const Card = cards[keyType];
  // `unlock` stays undefined if the list gave none. For a lead with 3 shares, 2 left and
  // `transferCount` 1, the result 'KY9' sends 1 left and a count of 2.
  return (
    <Card
      {...list}
      {...resourceTypes[keyType]}
      keyType={keyType}
      info={detail}
      poolNo={lead.poolNo}
      relevanceId={lead.relevanceId}
      shareFlag={Number(lead.shareFlag) || detail.shareFlag}
      changeTotalNum={lead.changeTotalNum}
      transferCount={lead.transferCount}
      markLevel={lead.markLevel}
      payFlag={lead.payFlag}
      suspectTime={lead.suspectTime}
      suspectEmployeeIdInfo={lead.suspectEmployeeIdInfo}
      unlock={unlock && (() => unlock(lead))}
      callback={(result) => emitRefresh('cornucopia', { id, ...madeInto(result, lead) })}
    />
  );
}

const styles = StyleSheet.create({ unknown: { padding: 16, textAlign: 'center' } });
