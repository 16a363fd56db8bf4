import type { LeadCardProps } from '../LeadCardProps';
import { RequestLeadCard } from './RequestLeadCard';

/** Somebody who lets a house, or wants to rent one. */
export const RentLeadCard = (props: LeadCardProps) => (
  <RequestLeadCard
    {...props}
    relatedNo={props.info.shForRentNo || props.info.shRentNo}
    color="#B000FF"
    isOwner={props.type === 'toRent'}
  />
);
