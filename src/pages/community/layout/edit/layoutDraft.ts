import { type ContributionRecord, emptied } from '@/api/record/community/communityDetail';
import type { LayoutPicture, NewRoomLayout, RoomLayoutRecord } from '@/api/record/community/roomLayout';
import { typedAmount } from '@/api/value/knownAmount';
import { readList } from '@/api/value/readJson';
import type { PictureEntry } from '@/components/form/upload/ListUploader';

/** A layout as its form holds it. */
export interface LayoutValues {
  picInfo?: readonly PictureEntry[];
  /** Rooms, halls and bathrooms, joined by "|". */
  houseType?: string;
  area?: string;
  totalPrice?: string;
  tags?: string;
  orientation?: string;
  decorateType?: string;
  decoratePrice?: string;
  floorHeight?: string;
  structure?: string;
  giveArea?: string;
  givePosition?: string;
  remark?: string;
}

export function valuesOf(layout: RoomLayoutRecord): Required<LayoutValues> {
  const { picInfo, room, board, toilet } = layout;
  return {
    picInfo: readList<LayoutPicture>(picInfo).flatMap(({ src, ...picture }) => (src ? { ...picture, uri: src } : [])),
    houseType: Number(room) ? [room, board || 0, toilet || 0].join('|') : '',
    area: typedAmount(layout.area),
    totalPrice: typedAmount(layout.totalPrice),
    tags: layout.tags ?? '',
    orientation: layout.orientation ?? '',
    decorateType: layout.decorateType ?? '',
    decoratePrice: typedAmount(layout.decoratePrice),
    floorHeight: typedAmount(layout.floorHeight),
    structure: layout.structure ?? '',
    giveArea: typedAmount(layout.giveArea),
    givePosition: layout.givePosition ?? '',
    remark: layout.remark ?? '',
  };
}

export function sentLayout({ picInfo = [], houseType = '', ...values }: LayoutValues): NewRoomLayout {
  const [room, board, toilet] = houseType.split('|');
  return { ...values, room, board, toilet, picInfo: picInfo.map(({ uri }) => uri).join('|') || emptied };
}

type LayoutLimits = { readonly [Field in keyof LayoutValues]?: unknown };

/** The values that the user's company has entered, which it may change, by the names of the form's fields. */
export function limitsOf({ photoInfo, room, board, toilet, ...given }: ContributionRecord): LayoutLimits {
  const counts = [room, board, toilet].flatMap((values) => values?.[0] ?? []);
  return { ...given, picInfo: photoInfo, ...(counts.length === 3 && { houseType: counts.join('|') }) };
}

/** The price of a home in units of 10,000 yuan, where a square metre costs `averagePrice` yuan. */
export const estimatedPrice = (area: string | undefined, averagePrice: number) =>
  String(Number(((Number(area) * averagePrice) / 10_000).toFixed(2)) || 0);
