import type { ImageSource } from '../../value/toUri';

/** An administrator's rights can't be changed, those of a template by the platform alone. */
export const roleTypes = { normal: 0, administrator: 1, template: 2 } as const;

export type RoleType = (typeof roleTypes)[keyof typeof roleTypes];

/** A role: the rights of the employees who are bound to it. */
export interface RoleRecord {
  roleId: string;
  roleName?: string;
  /** Missing means a normal one. */
  roleType?: RoleType;
  roleExplain?: string;
  /** Only where `roleUserFlag` asked for them. */
  userBeanList?: BoundEmployee[];
  /** JSON text of a `RoleAuthConfig`. */
  roleAuthConfig?: string;
}

export interface BoundEmployee {
  employeeId: string;
  name?: string;
  photo?: ImageSource | string;
  gender?: '男' | '女';
  departmentName?: string;
  userStatusName?: string;
  jobName?: string;
}

/** `roleUserFlag` asks for the bound employees. */
export interface RoleQuery {
  roleId: string;
  roleUserFlag?: true;
  permissionFlag?: true;
}

/** One menu entry that a role is offered: 0 is open, 1 closed. */
export interface RoleMenu {
  menuId: string;
  validStatus: 0 | 1;
}

/** General rules for the members of a role. The phone applies the last two; what is missing doesn't limit. */
export interface RoleAuthConfig {
  /** How many private customers a member may have. */
  privateMcLimit?: number;
  changeToMyCustomerLimit?: ConvertLimit;
  /** The next group of customers can be called only after a follow-up written by hand. */
  followUpLimit?: boolean;
  highRiskNotify?: { getPhone?: HighRiskRule; updateMcStatus?: HighRiskRule };
  /** What must have been done for a private and for a public customer before somebody takes it over. */
  privateMcTrack?: TrackRequirement;
  publicMcTrack?: TrackRequirement;
  /** Only false waives what the app demands of the phone. */
  cameraLimit?: boolean;
  contactsLimit?: boolean;
}

/** Limits the leads that a member may turn into customers. */
export interface ConvertLimit {
  /** Kinds of leads that may not be turned into customers. */
  closeItem?: string[];
  /** How many a day. */
  value?: number;
}

/** When a member's superiors are told of something; numbers are stored as typed. */
export interface HighRiskRule {
  /** The rule holds only if this is false. */
  close?: boolean;
  /** In minutes. */
  timeRange?: number | string;
  times?: number | string;
  /** How many levels of departments upwards. */
  upwardNotifyLevel?: number | string;
  adminNotify?: boolean;
}

export interface TrackRequirement {
  /** The rule holds only if this is false. */
  close: boolean;
  /** In hours. */
  entryTime: number;
  contactNum: number;
  /** In hours; 0 is any time. */
  limitCallTime: number;
  /** How many customers may miss it; 0 is any number. */
  excludeNum: number;
  /** Only contacts with a recording count. */
  recording: boolean;
  /** Only contacts by two people or more count. */
  teamwork: boolean;
}
