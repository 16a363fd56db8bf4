import { noCompanions } from '@/api/record/viewing/takeLook';

export const companionsOf = (ids?: string) => (ids && ids !== noCompanions ? ids.split('|') : []);

/** Companions as the backend takes them. */
export const asCompanions = (ids: Iterable<string>) => [...new Set(ids)].join('|') || noCompanions;
