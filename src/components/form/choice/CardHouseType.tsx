import { CardCounts, type CardCountsProps } from './CardCounts';

const rooms = [
  { unit: '室', most: 9 },
  { unit: '厅', most: 9 },
  { unit: '卫', most: 9 },
];

/** The rooms, halls and bathrooms of a home. */
export const CardHouseType = (props: CardCountsProps) => <CardCounts {...props} counts={rooms} />;
