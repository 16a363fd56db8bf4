import type { AlbumGroup } from '@/api/record/house/album';
import {
  type AlbumCategories,
  type AlbumCategory,
  communityType,
  secondHouseType,
} from '@/api/record/house/albumMediaTypes';
import { readList } from '@/api/value/readJson';

export type MediaKind = 'video' | 'photo';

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
  const { videoTypes, imageTypes }: AlbumCategories = secondHouseNo ? secondHouseType : communityType;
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

/** Media of categories that nobody knows come first. */
function inAlbum(album: string | undefined, categories: readonly AlbumCategory[]) {
  const placeOf = ({ id }: AlbumGroup) => categories.findIndex(({ key }) => key === id);
  return readList<AlbumGroup>(album)
    .sort((a, b) => placeOf(a) - placeOf(b))
    .flatMap(({ imageInfo = [] }) => imageInfo);
}
