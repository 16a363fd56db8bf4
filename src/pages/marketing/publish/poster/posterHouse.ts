/*
 * Turns the details of a new house, a community or a listing into the one shape that the poster
 * draws. Each kind has its own function, and all of them pass their tags through `known` and their
 * album through `photosOf`. New houses and communities share the same four figures, while a
 * listing has three of its own that depend on whether it is to let. The functions only read the
 * record and keep no state.
 */
import type { Amount } from '@/api/record/amount';
import type { CommunityDetail } from '@/api/record/community/communityDetail';
import type { NewHouseDetail } from '@/api/record/newHouse/newHouseDetail';
import { transactionTypes } from '@/api/record/secondHouse/secondHouse';
import type { SecondHouseDetail } from '@/api/record/secondHouse/secondHouseDetail';
import { knownAmount, measured } from '@/api/value/knownAmount';
import type { AlbumHouse } from '@/components/record/house/album/useAlbumColumns';
import { areaRange } from '@/components/record/house/houseFacts';
import { isSet, timeHeld } from '@/components/record/secondHouse/listingTexts';
import { type PosterPhotos, photosOf } from './posterSlots';

interface Figure {
  /**
   * Serves as the React key in the poster's row, so it must be unique within a house.
   */
  label: string;
  /**
   * Missing and zero values may stay as they are, since the poster draws a dash for them.
   */
  value?: Amount;
  unit?: string;
}

/** What the poster of a house shows, whatever its kind. */
export interface PosterHouse {
  name?: string;
  /** Stands before the tags, and says who offers the house. */
  offer?: string;
  /**
   * Set for listings alone; the other kinds leave it out and get no such tag.
   */
  isBargain?: boolean;
  tags: string[];
  figures: Figure[];
  /**
   * The photos to start with; a slot for which the album has none is absent.
   */
  photos: PosterPhotos;
  /** The album from which the user can choose other photos. */
  album: AlbumHouse;
}

/**
 * Drops `false`, `undefined` and empty texts, because `flatMap` flattens the empty array to
 * nothing: ['精装', '', false] becomes ['精装'].
 */
const known = (tags: (string | false | undefined)[]) => tags.flatMap((tag) => tag || []);

/**
 * The units stand in the labels here, so no figure sets `unit`.
 */
const figuresOf = (house: NewHouseDetail | CommunityDetail, price?: Amount, decoration?: string): Figure[] => [
  { label: '均价(元)', value: price },
  { label: '装修', value: decoration },
  { label: '建筑面积(㎡)', value: areaRange(house) },
  { label: '类型', value: house.propertyTypeName },
];

/**
 * The customer tags come as one text joined by "、", so "地铁房、学区房" gives two tags. The decoration
 * falls back to the community's, and the photos come from the community's album.
 */
export function ofNewHouse(house: NewHouseDetail): PosterHouse {
  const { residentialQuarterNo, hbResidentialQuarterBean: community } = house;
  return {
    name: house.residentialQuartersName,
    tags: known([...(house.customerTagName?.split('、') ?? []), house.sellStatusName]),
    figures: figuresOf(house, house.averagePrice, house.decorateTypeName || community?.decorateTypeName),
    photos: photosOf(community?.photoInfo, false),
    album: { residentialQuarterNo },
  };
}

export function ofCommunity(community: CommunityDetail): PosterHouse {
  const { residentialQuarterNo, saleAveragePrice, averagePrice } = community;
  // `averagePrice` steps in only where `knownAmount` yields nothing for the sale price.
  return {
    name: community.residentialQuartersName,
    tags: known([community.buildStructureName, community.buildPropertyRightName]),
    figures: figuresOf(community, knownAmount(saleAveragePrice) ?? averagePrice, community.decorateTypeName),
    photos: photosOf(community.photoInfo, false),
    album: { residentialQuarterNo },
  };
}

export function ofListing(listing: SecondHouseDetail): PosterHouse {
  const { secondHouseNo, houseArea, decorateTypeName } = listing;
  // Converted because the type can be a number or a text. A missing one becomes NaN, which equals
  // nothing, so the listing counts as being for sale.
  const isToLet = Number(listing.transactionType) === transactionTypes.rent;
  return {
    name: listing.residentialQuartersName,
    offer: isToLet ? '房东直租' : '业主直卖',
    isBargain: isSet(listing.payLessFlag),
    tags: known([
      isSet(listing.keyFlag) && '有钥匙',
      isSet(listing.liftFlag) && '有电梯',
      listing.floorDescribe,
      decorateTypeName,
      timeHeld(listing),
    ]),
    figures: [
      isToLet
        ? { label: '租金', value: listing.rentPriceSum, unit: '元/月' }
        : { label: '总价', value: listing.salePriceSum, unit: '万' },
      { label: '装修', value: decorateTypeName },
      { label: '建筑面积', value: measured(houseArea, '㎡') },
    ],
    photos: photosOf(listing.photoInfo, true),
    album: { secondHouseNo },
  };
}
