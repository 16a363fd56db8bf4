import type { CommunityNo } from './communityDetail';

/** The permit to sell buildings before they are finished. */
export interface PresaleCertificate {
  advanceSaleNo?: string;
  /** As printed. */
  num?: string;
  /** Names of the buildings that it covers, joined by "|". */
  bind?: string;
  /** "2026-03-01" */
  date?: string;
  /** The address of its photo. */
  img?: string;
}

export interface PresaleChange extends CommunityNo {
  /** A list of exactly one. */
  advanceSaleNumDTOList: [PresaleCertificate];
  /** 1 adds, 2 changes, 3 deletes. */
  type: 1 | 2 | 3;
}
