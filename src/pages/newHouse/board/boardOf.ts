import type { BrokerBoard } from '@/api/record/newHouse/brokerBoard';

/** What an editor starts from. */
export const boardOf = (version: BrokerBoard): Required<BrokerBoard> => ({
  opener: version.opener ?? '',
  buildingDescription: version.buildingDescription ?? '',
  sellingPoints: version.sellingPoints ?? '',
  communicationNotice: version.communicationNotice ?? '',
});
