/** What is set for a company as a whole: one record, in which several screens each own one JSON text. */
export interface ComConfig {
  /** Missing until something is written. */
  id?: string;
  companyId?: string;
  /** Of houses. */
  houseConfig?: string;
  /** Automatic transfers of customers. */
  changeConfig?: string;
  /** A `ResourceConfig`. */
  resourceConfig?: string;
}

/** Which resources the company is given; only false withholds them. */
export interface ResourceConfig {
  /** By virtual number. */
  falseFlag?: boolean;
  /** By real number. */
  trueFlag?: boolean;
}
