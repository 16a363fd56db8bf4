import { SkeletonCards } from './SkeletonCards';

const bars = [
  { x: 16, y: 10, width: 104, height: 20 },
  { x: 16, y: 40, width: 240, height: 16 },
];

/** Stands where a list will be until its first page is in. */
export const ListSkeleton = () => <SkeletonCards count={10} height={64} bars={bars} />;
