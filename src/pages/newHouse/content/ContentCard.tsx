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

/** The card of a comment, news, a buyer's story or a visitor's, whichever `kind` names. */
export function ContentCard({ kind, ...card }: ContentCardProps<ReplyRecord> & { kind: ContentKind }) {
  // `info` is a record of this kind, which the types can't tell.
  const Card = cards[kind] as ComponentType<ContentCardProps<ReplyRecord>>;
  return <Card {...card} />;
}
