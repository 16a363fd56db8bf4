import { identities } from '@/api/record/house/comment';
import type { ContentKind } from '@/api/record/house/contentKinds';
import type { Navigation } from '@/components/ui/screen/route';

/** The house that is written about. */
export interface WrittenAbout {
  houseNo: string;
  /** Of a new house: the number of its community. */
  rdId?: string;
  /** Codes of its city and its area, joined by "|". */
  cityCode?: string;
}

interface ContentPages {
  writeText: string;
  translateKeys: readonly string[];
  /** Opens an empty editor. */
  write(navigation: Navigation, about: WrittenAbout): void;
  /** Opens the list. */
  openAll(navigation: Navigation, about: WrittenAbout): void;
}

/** How users get to what is written about a new house, by kind. */
export const contentPages: Record<ContentKind, ContentPages> = {
  comment: {
    writeText: '写点评',
    translateKeys: ['createId', 'label', 'purpose', 'cityCode', 'areaCode'],
    write: (navigation, { houseNo, cityCode = '' }) =>
      navigation.push('AddOrUpdateComment', { houseId: houseNo, identity: String(identities.broker), cityCode }),
    openAll: (navigation, { houseNo, cityCode = '' }) =>
      navigation.push('Comment', { houseId: houseNo, cityCode, newHouse: true }),
  },
  dynamic: {
    writeText: '写楼盘动态',
    translateKeys: ['createId'],
    write: (navigation, { houseNo }) => navigation.push('AddOrUpdateDynamic', { houseId: houseNo }),
    openAll: (navigation, { houseNo }) => navigation.push('DynamicList', { houseNo }),
  },
  buyshow: {
    writeText: '写买家秀',
    translateKeys: ['createId'],
    write: (navigation, { houseNo, rdId }) => navigation.push('AddOrUpdateBuyerShow', { houseId: houseNo, rdId }),
    openAll: (navigation, { houseNo, rdId }) => navigation.push('BuyersShowList', { houseNo, rdId }),
  },
  watchexp: {
    writeText: '写看房心得',
    translateKeys: ['createId'],
    write: (navigation, { houseNo, rdId }) => navigation.push('AddOrUpdateWatchExperience', { houseId: houseNo, rdId }),
    openAll: (navigation, { houseNo, rdId }) => navigation.push('WatchExperienceList', { houseNo, rdId }),
  },
};
