import type { AlbumGroup, AlbumMedia } from '@/api/record/house/album';
import {
  type AlbumCategories,
  type AlbumCategory,
  communityType,
  secondHouseType,
} from '@/api/record/house/albumMediaTypes';
import { readList } from '@/api/value/readJson';

export type MediaKind = 'video' | 'photo';
export const kindNames: Record<MediaKind, string> = { video: '视频', photo: '图片' };
export const kindTabs = (['video', 'photo'] as const).map((key) => ({ key, label: kindNames[key] }));

/** One page of the strip of a house's videos and photos. */
export interface HouseMedium {
  kind: MediaKind;
  /** The photo, or the video's cover. */
  src?: string;
  /** Among those of its kind, from 0. */
  index: number;
  total: number;
}

export interface HouseAlbums {
  /** Of a listing, whose albums have categories of their own. */
  secondHouseNo?: string;
  /** The albums as the house's record holds them. */
  photoInfo?: string;
  videoInfo?: string;
}

/** All that a house has to show: its videos and then its photos, each by category. */
export function houseMedia({ secondHouseNo, photoInfo, videoInfo }: HouseAlbums): HouseMedium[] {
  const { videoTypes, imageTypes } = categoriesOf(secondHouseNo);
  return [
    ...numbered(
      'video',
      inAlbum(videoInfo, videoTypes).map(({ cover }) => cover),
    ),
    ...numbered(
      'photo',
      inAlbum(photoInfo, imageTypes).map(({ src }) => src),
    ),
  ];
}

const numbered = (kind: MediaKind, pictures: (string | undefined)[]): HouseMedium[] =>
  pictures.map((src, index) => ({ kind, src, index, total: pictures.length }));

const inAlbum = (album: string | undefined, categories: readonly AlbumCategory[]) =>
  albumGroups(album, categories).flatMap(({ imageInfo }) => imageInfo);

export const categoriesOf = (secondHouseNo?: string): AlbumCategories =>
  secondHouseNo ? secondHouseType : communityType;

/** The photos or videos of a house by category, under the names that the categories have in albums of its kind. */
export function namedGroups({ secondHouseNo, photoInfo, videoInfo }: HouseAlbums, kind: MediaKind) {
  const { videoTypes, imageTypes } = categoriesOf(secondHouseNo);
  const categories = kind === 'photo' ? imageTypes : videoTypes;
  return albumGroups(kind === 'photo' ? photoInfo : videoInfo, categories).map((group) => ({
    ...group,
    // The same id has another name in the albums of communities.
    name: categories.find(({ key }) => key === group.id)?.label ?? group.name ?? '其他',
  }));
}

/** The categories of an album that hold something, in their order. Those that nobody knows come first. */
function albumGroups(album: string | undefined, categories: readonly AlbumCategory[]) {
  const placeOf = ({ id }: AlbumGroup) => categories.findIndex(({ key }) => key === id);
  return readList<AlbumGroup>(album)
    .map((group) => ({ ...group, imageInfo: readList<AlbumMedia>(group.imageInfo) }))
    .filter(({ imageInfo }) => imageInfo.length)
    .sort((a, b) => placeOf(a) - placeOf(b));
}
