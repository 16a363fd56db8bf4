/** Leads that the platform's staff put into the pool: people who have looked at a house. */
export interface LeadInsertion {
  /** The company that gets the leads. */
  companyId: string;
  houseNo: string;
  accessTime: string;
  /** First three and last four digits of each number: "138****1234". */
  phoneNoList: string[];
}
