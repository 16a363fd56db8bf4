/*
 * Translates what a company tells of itself between its record and the form of the first step.
 * Plain texts are copied by the list `texts`, while scans, cities and the address are converted
 * one by one. Going through these lists also keeps other fields of the company, such as its id,
 * out of what is saved.
 */
import type {
  CompanyDetail,
  CompanyFacts,
  OnboardingStep,
  ScannedSides,
  SecondaryCity,
} from '@/api/record/organization/companyDetail';
import { readJson, readList } from '@/api/value/readJson';
import type { MapAddress } from '@/components/form/place/AddressSearch';
import type { Place } from '@/components/picker/city/place';
import { placeFields, placeIn } from '../../placeFields';

/**
 * Drives the copying both ways and the type `Texts`, so a new plain field is added here.
 * `satisfies` checks the names against `CompanyFacts` yet keeps them literal, which `Pick` needs.
 */
const texts = [
  'name',
  'companyAlias',
  'companyPromotionAlias',
  'sourceKv',
  'businessLicenceNo',
  'legalPersonName',
  'legalPersonPhone',
  'legalPersonId',
  'cityCode',
  'mainCityCode',
  'firstContactAvatar',
  'firstContactName',
  'firstContactPosition',
  'firstContactPhone',
  'secondContactAvatar',
  'secondContactName',
  'secondContactPosition',
  'secondContactPhone',
] as const satisfies readonly (keyof CompanyFacts)[];

type Texts = Pick<CompanyFacts, (typeof texts)[number]>;

/** What a company tells of itself, as the form holds it. */
export interface EnteredFacts extends Texts {
  licenceScan?: ScannedSides;
  legalPersonIdImg?: ScannedSides;
  /** Other papers; none can be added yet. */
  other?: Record<string, string>;
  secondaryCityCodes?: readonly Place[];
  addressInfo?: Partial<MapAddress>;
}

/**
 * Each key is present even when its value is undefined. The cast is needed because
 * `Object.fromEntries` forgets the key names.
 */
const textsOf = (facts: Partial<Texts>) =>
  Object.fromEntries(texts.map((key) => [key, facts[key]])) as unknown as Texts;

export function enteredFacts(company: Partial<CompanyDetail>): EnteredFacts {
  return {
    ...textsOf(company),
    licenceScan: readJson<ScannedSides>(company.businessLicenceImgJson),
    legalPersonIdImg: readJson<ScannedSides>(company.legalPersonIdImg),
    secondaryCityCodes: readList<SecondaryCity>(company.secondaryCityCodes),
    addressInfo: placeIn(company),
  };
}

export function factsToSave(facts: Partial<EnteredFacts>): OnboardingStep {
  // The defaults let a half-filled form through: no cities become `[]`, no address `{}`.
  const { licenceScan, legalPersonIdImg, secondaryCityCodes = [], addressInfo = {} } = facts;
  // Of the licence scan just `front` is written, whereas the scan of the legal person's papers
  // goes back whole.
  return {
    settleNode: 1,
    ...textsOf(facts),
    businessLicenceImgJson: JSON.stringify({ front: licenceScan?.front }),
    legalPersonIdImg: JSON.stringify(legalPersonIdImg ?? {}),
    secondaryCityCodes: secondaryCityCodes as SecondaryCity[],
    ...placeFields(addressInfo),
  };
}
