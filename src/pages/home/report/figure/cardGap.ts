import { spacings } from '@/components/ui/theme';

/** From the side of the screen to what stands in a card of the report. */
export const cardGap = spacings.page + spacings.card;
