import { dynamicLabels } from '@/api/record/newHouse/userContent';

/** What news of a new house can be about. */
export const dynamicOptions = [
  { id: dynamicLabels.daily, name: '日常' },
  { id: dynamicLabels.opening, name: '开盘' },
  { id: dynamicLabels.presale, name: '预售' },
];
