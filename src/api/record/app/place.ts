export interface PlaceCode {
  codeId: string | number;
  name: string;
}

/** Cities under one index letter. */
export interface CityGroup {
  initials: string;
  data: PlaceCode[];
}

export interface PlaceCodes {
  cityCode: string;
  areaCode: string;
  businessCode: string;
}
