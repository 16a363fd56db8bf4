import type { Amount } from '../amount';
import type { NewHouseNo } from './newHouseDetail';

interface EcCompany {
  companyName?: string;
  legalName?: string;
  legalPhone?: string;
  /** "2012-05-18 00:00:00" */
  establishTime?: string;
  /** Units of ten thousand yuan, with or without "万人民币" behind; "-" or "—" where the registry has none. */
  registerCapital?: string;
}

interface EcCoordinator {
  coordinatorAvatar?: string;
  /** A dictionary id. */
  coordinatorPosition?: string;
  coordinatorName?: string;
  coordinatorPhone?: string;
}

/** An agency through which a project is sold, with its contact for brokers. */
export interface EcSourceRecord extends EcCompany, EcCoordinator {
  id: string;
  ecSourceNo: string;
  ecCompanyNo?: string;
  newHouseNo?: string;
  /** The firm that entered it and may change it. */
  companyId?: string;
  coordinatorPositionName?: string;
  /** Lists begin with the highest. */
  ecSort?: number;
  /** The customer that it was turned into. */
  myCustomerNo?: string;
}

export interface EcSourceQuery extends NewHouseNo {
  changeMcFlag?: true;
  orders: typeof ecOrder;
}

export const ecOrder = [{ asc: false, column: 'ec_sort' }];

/** A company that is known already. */
export interface EcCompanyOption extends EcCompany {
  id: string;
  ecSourceNo?: string;
}

export interface NewEcSource extends NewHouseNo, EcCompany, EcCoordinator {
  ecCompanyNo?: string;
  /** The source from which the company was taken over. */
  selectEcSourceNo?: string;
}

export type EcSourceEdit = NewEcSource & { ecSourceNo: string };
export type EcSourceRank = { ecSourceNo: string; ecSort: Amount };
