import { commonApi } from './common';
import { cornucopiaApi } from './cornucopia';
import { customerApi } from './customer';
import type { Endpoint } from './endpoint';
import { houseApi } from './house';
import { marketingApi } from './marketing';
import { organizationApi } from './organization';
import { reportApi } from './report';
import { systemSettingsApi } from './systemSettings';
import { taskCallApi } from './taskCall';
import { trainApi } from './train';

/** Every backend operation by name; screens name an operation and never write a path. */
export const operations = {
  ...systemSettingsApi,
  ...organizationApi,
  ...commonApi,
  ...houseApi,
  ...customerApi,
  ...marketingApi,
  ...cornucopiaApi,
  ...taskCallApi,
  ...reportApi,
  ...trainApi,
};

export type FetchName = keyof typeof operations;
export type ParamsOf<Name extends FetchName> = (typeof operations)[Name] extends Endpoint<infer P> ? P : never;
export type DataOf<Name extends FetchName> = (typeof operations)[Name] extends Endpoint<unknown, infer D> ? D : never;
