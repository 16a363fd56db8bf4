import { tradeTypes } from '@/api/record/viewing/takeLook';
import { trades } from '@/components/record/viewing/ViewingTags';

/** What a customer can want of a viewing, to choose from. */
export const tradeOptions = Object.values(tradeTypes).map((key) => ({ key, label: trades[key] ?? '' }));
