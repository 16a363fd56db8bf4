import type { AlbumGroup } from '@/api/record/house/album';
import { type AlbumCategories, communityType, secondHouseType } from '@/api/record/house/albumMediaTypes';
import { readList } from '@/api/value/readJson';

/** A photo on a poster, kept by slot for all templates: "3-1" is the first photo of the third template. */
export interface PosterPhoto {
  name: string;
  src: string;
}

export type PosterPhotos = Partial<Record<string, PosterPhoto>>;

/** Which photo of an album fills which slots: its label, its category, its index there, and the slots. */
type Rule = readonly [name: string, category: string, at: number, slots: string];

const rulesOfListings: Rule[] = [
  ['户型图', '户型图', 0, '1-1 2-3 3-1'],
  ['客厅', '客厅', 0, '1-2 2-1 3-2'],
  ['卧室', '主卧', 0, '1-3 2-2 3-3'],
  ['餐厅', '餐厅', 0, '1-4'],
  ['厨房', '厨房', 0, '3-4'],
  ['卫生间', '卫生间', 0, '3-5'],
  ['卧室', '主卧', 1, '3-6'],
];
const rulesOfCommunities: Rule[] = [
  ['效果图', '效果图', 0, '1-1 2-1 3-1'],
  ['样板间', '样板间', 0, '1-2 2-3 3-6'],
  ['户型图', '户型图', 0, '1-3 2-2 3-2'],
  ['户型图', '户型图', 1, '1-4 3-3'],
  ['现场图', '现场图片', 0, '3-4'],
  ['效果图', '效果图', 1, '3-5'],
];

/** The first photos of a poster, out of the album of a listing or of a community. */
export function photosOf(album: string | undefined, isListing: boolean): PosterPhotos {
  const groups = readList<AlbumGroup>(album);
  const { imageTypes }: AlbumCategories = isListing ? secondHouseType : communityType;
  const rules = isListing ? rulesOfListings : rulesOfCommunities;
  const photos: PosterPhotos = {};
  for (const [name, category, at, slots] of rules) {
    const key = imageTypes.find(({ label }) => label === category)?.key;
    const src = groups.find(({ id }) => id === key)?.imageInfo?.[at]?.src;
    if (src) for (const slot of slots.split(' ')) photos[slot] = { name, src };
  }
  return photos;
}
