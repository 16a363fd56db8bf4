import { tradeTypes } from '@/api/record/viewing/takeLook';
import { trades } from '@/components/record/viewing/ViewingTags';

/** The options for what the customer wants: to buy, to rent and the like. */
export const tradeOptions = Object.values(tradeTypes).map((key) => ({ key, label: trades[key] ?? '' }));
