import { CardCounts, type CardCountsProps } from './CardCounts';

const lifts = [
  { unit: '梯', most: 9 },
  { unit: '户', most: 50 },
];

/** The lifts of a building, and the households on each floor. */
export const CardBuildingType = (props: CardCountsProps) => <CardCounts {...props} counts={lifts} />;
