import { type ApplicationRecord, type Engine, engines, type PromotionAccount } from '@/api/record/setting/application';
import { readList } from '@/api/value/readJson';

/** An account of one of the platform's sites, as it is offered to a company. */
export interface AccountCandidate {
  account: string;
  domain: string;
  alias1?: string;
  /** The engine at which it runs. */
  type: Engine;
}

export const candidatesIn = (sites: readonly ApplicationRecord[]): AccountCandidate[] =>
  sites.flatMap(({ domain, alias1, ...site }) =>
    engines.flatMap(({ key: type }) =>
      readList<PromotionAccount>(site[type]).map(({ account }) => ({ account, domain, alias1, type })),
    ),
  );

/** Names alone don't tell accounts apart: they come again at other engines and on other domains. */
export const isSameAccount = (a: AccountCandidate, b: AccountCandidate) =>
  a.domain === b.domain && a.type === b.type && a.account === b.account;
