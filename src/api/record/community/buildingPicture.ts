/** The picture of a community that shows where its buildings stand. */
export interface BuildingPicture {
  url?: string;
  /** Who set it, and when in milliseconds. */
  operateId?: string;
  operateTime?: number;
}
