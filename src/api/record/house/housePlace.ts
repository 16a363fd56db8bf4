/** Where a house is; the names come with those lists that ask for them. */
export interface HousePlace {
  cityCode?: string;
  areaCode?: string;
  businessCode?: string;
  cityCodeName?: string;
  areaCodeName?: string;
  businessCodeName?: string;
  address?: string;
}

/** What lists of houses are searched by; ranges read "1|9", with "*" for an open end. */
export interface HouseQuery {
  pageSize?: number;
  pageIndex?: number;
  sort?: string;
  fuzzySearch?: string;
  cityCode?: string;
  areaCode?: string;
  businessCode?: string;
  /** In square metres. */
  houseArea?: string;
  decorateType?: string;
}

/** Numbers of rooms on offer: a list, or a text joined by "|". */
export type RoomCounts = string | readonly (string | number)[];
