import type { LeadCardProps } from '../LeadCardProps';
import { RequestLeadCard } from './RequestLeadCard';

/** Somebody who sells a house, or wants to buy one. */
export const SaleLeadCard = (props: LeadCardProps) => (
  <RequestLeadCard
    {...props}
    relatedNo={props.info.shForSaleNo || props.info.shSaleNo}
    color="#FF00FF"
    isOwner={props.type === 'sale'}
  />
);
