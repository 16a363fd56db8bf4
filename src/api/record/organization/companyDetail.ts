import type { Amount } from '../amount';
import type { PlaceCodes } from '../app/place';
import type { CompanyRecord, Terminal } from './company';

/** What a company tells of itself in its onboarding. */
export interface CompanyFacts {
  name: string;
  companyAlias?: string;
  companyPromotionAlias?: string;
  /** An entry of a dictionary. */
  sourceKv?: string;
  businessLicenceNo?: string;
  /** JSON text of a `ScannedSides`, with the front alone. */
  businessLicenceImgJson?: string;
  legalPersonName?: string;
  legalPersonPhone?: string;
  legalPersonId?: string;
  /** JSON text of a `ScannedSides`. */
  legalPersonIdImg?: string;
  /** City, area and business circle, joined by "|". */
  cityCode?: string;
  mainCityCode?: string;
  firstContactAvatar?: string;
  firstContactName?: string;
  firstContactPosition?: string;
  firstContactPhone?: string;
  secondContactAvatar?: string;
  secondContactName?: string;
  secondContactPosition?: string;
  secondContactPhone?: string;
  address?: string;
  latitude?: Amount;
  longitude?: Amount;
}

export interface ScannedSides {
  front?: string;
  backend?: string;
}

/** A company as it is kept. */
export interface CompanyDetail extends CompanyRecord, CompanyFacts {
  /** Sent with every change. */
  id: string;
  sourceKvName?: string;
  /** JSON text of a list of `SecondaryCity`. */
  secondaryCityCodes?: string;
  /** Keys of `featureGroups`, joined by "|". */
  groupTypes?: string;
  /** JSON text of a `BusinessOpening`. */
  authorizedOpening?: string;
  /** JSON text of a `ClientOpening`. */
  cauthorizedOpening?: string;
  /** When the company may use the system. */
  startTime?: string;
  endTime?: string;
  /** 1 is disabled. */
  validStatus?: 0 | 1;
  /** Pages of the company: three in HTML, two as JSON texts. */
  aboutContext?: string;
  ourdreamContext?: string;
  privacyContext?: string;
  contactContext?: string;
  eventsContext?: string;
}

/** Without an area it is the whole city. */
export type SecondaryCity = Pick<PlaceCodes, 'cityCode'> & Partial<PlaceCodes>;

/** What a company gets for its own staff, as it was typed; times are empty where no period is set. */
export interface BusinessOpening {
  accountCount?: Amount;
  authorityOpenTime?: string;
  authorityCloseTime?: string;
  authorizedQuantity?: Amount;
  didquantity?: Amount;
  extQuantity?: Amount;
  smallQuantity?: Amount;
  smallFreeStartTime?: string;
  smallFreeEndTime?: string;
  seatQuantity?: Amount;
  seatFreeStartTime?: string;
  seatFreeEndTime?: string;
  accountQuantity?: Amount;
  accountFreeStartTime?: string;
  accountFreeEndTime?: string;
  aiFreeTime?: Amount;
  smallDisplaySettings?: NumberDisplay;
  /** Counters that only the backend writes. */
  seat?: Amount;
  ai?: Amount;
  fj?: Amount;
  zj?: Amount;
}

/** Whose number is shown in calls: 1 the real one, 2 the virtual one. */
export interface NumberDisplay {
  callIn?: 1 | 2;
  callOut?: 1 | 2;
}

/** What a company gets for its customers: the chosen terminals, and where its houses are shown. */
export type ClientOpening = { region?: Partial<PlaceCodes>[] } & {
  [Key in Terminal]?: { authorityOpenTime?: string; authorityCloseTime?: string; terminal: Key };
};

/** One step of an onboarding. The first one of a new company has no `id`. */
export type OnboardingStep = { id?: string } & (
  | ({ settleNode: 1; secondaryCityCodes?: SecondaryCity[] } & CompanyFacts)
  | { settleNode: 2; groupTypes: string }
  | { settleNode: 3; authorizedOpening: BusinessOpening }
  | { settleNode: 4; cauthorizedOpening: ClientOpening }
  | { settleNode: 5 }
);

/** What isn't sent stays as it is. */
export type CompanyChange = { id: string; companyId: string } & Partial<
  Pick<
    CompanyDetail,
    'startTime' | 'endTime' | 'validStatus' | 'groupTypes' | 'mainCityCode' | 'secondaryCityCodes' | 'authorizedOpening'
  >
>;

/** Pages of a company and its sites: three in HTML, and as JSON texts a `ContactBlock` and a list of `EventEntry`. */
export const pageFields = [
  'aboutContext',
  'ourdreamContext',
  'privacyContext',
  'contactContext',
  'eventsContext',
] as const;

export type CompanyPages = Pick<CompanyDetail, (typeof pageFields)[number]>;

export interface ContactBlock extends Partial<PlaceCodes> {
  url?: string;
  phone?: string;
  addressInfo?: { address?: string; latitude?: Amount; longitude?: Amount };
  /** The names of the three places whose codes the record holds. */
  cityName?: string;
  areaName?: string;
  businessName?: string;
}

/** A milestone of a company. Lists are in the order of `time`. */
export interface EventEntry {
  id: number;
  /** YYYY-MM-DD. */
  time: string;
  content: string;
}
