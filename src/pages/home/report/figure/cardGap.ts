import { spacings } from '@/components/ui/theme';

/** The space between the side of the screen and the content of a card. */
export const cardGap = spacings.page + spacings.card;
