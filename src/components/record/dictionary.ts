/** Dictionaries of the backend that more than one form or filter offers. */
export const dictionary = {
  propertyType: 'KV602182922073538560852',
  decorateType: 'KV602186993778032640937',
  buildHeight: 'KV602187885495451648648',
  intention: 'KV601799023673737216346',
  customerStatus: 'KV601798704935993344601',
  customerLevel: 'KV601799750773112832740',
  source: 'KV601799165172776960592',
  promotionSource: 'KV1595660823349559298',
  bloodType: 'KV1541233391601500162',
  constellation: 'KV1541234238641192962',
  listingStatus: 'KV601784785605492736846',
  payMethod: 'KV601793809277255680551',
  /** Owner, customer or both. */
  payer: 'KV62098217854461542466',
  sellStatus: 'KV622438962673221632783',
  promotionStatus: 'KV603954540848349184405',
  jobLevel: 'KV1539116745449070593',
  houseTag: 'KV649273244750184448686',
  orientation: 'KV601780669110026240960',
  purpose: 'KV60179416720238182499',
};
