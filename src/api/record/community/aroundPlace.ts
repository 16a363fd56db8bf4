import type { CommunityNo } from './communityDetail';

/** A place near a community. */
export interface AroundPlace {
  id?: string;
  name?: string;
  address?: string;
  /** Metres. */
  distance?: number | string;
  /** Places that users added have a text: longitude, comma, latitude. */
  location?: { lat?: number; lng?: number } | string;
  /** The address of one picture. */
  photos?: string;
  /** Set when a user entered it by hand. */
  flag?: number;
}

export type SchoolKind = 'kindergarten' | 'primarySchool' | 'highSchool';
export type AroundKind =
  'subway' | 'bus' | 'hospital' | 'bank' | 'shopping' | 'fitness' | 'leisure' | 'repast' | SchoolKind;

/** What is near a community, by kind. */
export type AroundPlaces = { [Kind in AroundKind]?: AroundPlace[] };

export type NewSchool = CommunityNo & AroundPlace & { type: SchoolKind };
