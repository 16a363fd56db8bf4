import type { HouseKind } from '@/api/record/house/houseKind';

/** What a share sheet shares: a house, or any page that its caller describes. */
export interface SharePayload {
  url?: string;
  title?: string;
  description?: string;
  /** Address of the picture. */
  img?: string;
  /** Complete path in the mini program; without it one is made of `middlePath` and `phonetic`. */
  path?: string;
  type?: HouseKind;
  middlePath?: string;
  /** The house's key on the consumer site and in the mini program. */
  phonetic?: string;
  residentialQuarterNo?: string;
  secondHouseNo?: string;
  houseName?: string;
  cityName?: string;
  areaName?: string;
  businessName?: string;
  douyinTitle?: string;
  douyindesc?: string;
  douyinTags?: string[];
}
