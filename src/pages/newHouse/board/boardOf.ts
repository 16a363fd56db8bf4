import type { BrokerBoard } from '@/api/record/newHouse/brokerBoard';

/** The texts of a board's version, as the editor starts with them. */
export const boardOf = (version: BrokerBoard): Required<BrokerBoard> => ({
  opener: version.opener ?? '',
  buildingDescription: version.buildingDescription ?? '',
  sellingPoints: version.sellingPoints ?? '',
  communicationNotice: version.communicationNotice ?? '',
});
