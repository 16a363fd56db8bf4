import type { ComponentType } from 'react';
import type { ReplyRecord } from '@/api/record/house/comment';
import type { ContentKind } from '@/api/record/house/contentKinds';
import { CommentCard } from '@/components/record/comment/CommentCard';
import type { ContentCardProps } from '@/components/record/comment/ContentFrame';
import { BuyerShowCard } from './BuyerShowCard';
import { DynamicCard } from './DynamicCard';
import { WatchExperienceCard } from './WatchExperienceCard';

const cards = {
  comment: CommentCard,
  dynamic: DynamicCard,
  buyshow: BuyerShowCard,
  watchexp: WatchExperienceCard,
};

/** Something that was written about a house, as its kind is shown. */
export function ContentCard({ kind, ...card }: ContentCardProps<ReplyRecord> & { kind: ContentKind }) {
  // The operations of a kind answer its records.
  const Card = cards[kind] as ComponentType<ContentCardProps<ReplyRecord>>;
  return <Card {...card} />;
}
