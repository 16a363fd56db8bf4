import type { BrokerBoard } from '@/api/record/newHouse/brokerBoard';

/** The texts of a version, with which the editor opens. */
export const boardOf = (version: BrokerBoard): Required<BrokerBoard> => ({
  opener: version.opener ?? '',
  buildingDescription: version.buildingDescription ?? '',
  sellingPoints: version.sellingPoints ?? '',
  communicationNotice: version.communicationNotice ?? '',
});
