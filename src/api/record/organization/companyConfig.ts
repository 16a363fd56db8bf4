/** What is set for a company as a whole: one record, in which several screens each own one JSON text. */
export interface ComConfig {
  /** Missing until something is written. */
  id?: string;
  companyId?: string;
  /** A `HouseConfig`. */
  houseConfig?: string;
  /** A `ChangeConfig`. */
  changeConfig?: string;
  /** A `ResourceConfig`. */
  resourceConfig?: string;
}

/** What holds for all houses of the company. */
export interface HouseConfig {
  /** Their pages announce the low commission. */
  lowCommission?: boolean;
}

/** Which leads the company is given; only false withholds them. */
export interface ResourceConfig {
  /** False withholds leads with a virtual number. */
  falseFlag?: boolean;
  /** False withholds leads with a real number. */
  trueFlag?: boolean;
}
