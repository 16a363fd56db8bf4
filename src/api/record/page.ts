/** One page of a list operation. */
export interface PageOf<Row> {
  records: Row[];
  /** How many rows there are on all pages. */
  total: number;
}

/** One page of a list that a search index serves. */
export interface IndexPageOf<Row> {
  data: Row[];
  totalNum: number;
}
