import { appApi } from './app';
import { attendanceApi } from './attendance';
import { callApi } from './call';
import { communityApi } from './community';
import { customerApi } from './customer';
import type { Endpoint } from './endpoint';
import { followApi } from './follow';
import { homeApi } from './home';
import { houseApi } from './house';
import { marketingApi } from './marketing';
import { newHouseApi } from './newHouse';
import { organizationApi } from './organization';
import { resourceApi } from './resource';
import { secondHouseApi } from './secondHouse';
import { settingApi } from './setting';
import { trainingApi } from './training';
import { viewingApi } from './viewing';

/** Every backend operation by name; screens name an operation and never write a path. */
export const operations = {
  ...appApi,
  ...attendanceApi,
  ...callApi,
  ...communityApi,
  ...customerApi,
  ...followApi,
  ...homeApi,
  ...houseApi,
  ...marketingApi,
  ...newHouseApi,
  ...organizationApi,
  ...resourceApi,
  ...secondHouseApi,
  ...settingApi,
  ...trainingApi,
  ...viewingApi,
};

type Table = typeof operations;
type TypesOf<Name extends keyof Table> =
  Table[Name] extends Endpoint<infer Params, infer Data> ? { params: Params; data: Data } : never;

/** The operations whose types are stated, which are those that can be called. */
export type FetchName = {
  [Name in keyof Table]: [TypesOf<Name>['params']] extends [never] ? never : Name;
}[keyof Table];
export type ParamsOf<Name extends FetchName> = TypesOf<Name>['params'];
export type DataOf<Name extends FetchName> = TypesOf<Name>['data'];
