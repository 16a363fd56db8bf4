import {
  type AccountLimit,
  type ApplicationRecord,
  type Engine,
  engines,
  type LentDomain,
  type PromotionAccount,
} from '@/api/record/setting/application';
import { readList } from '@/api/value/readJson';
import { checkTextInput } from '@/components/form/text/textChecks';

/** An account of one of the platform's sites, as it is offered to a company. */
export interface AccountCandidate {
  account: string;
  domain: string;
  alias1?: string;
  /** The engine at which it runs. */
  type: Engine;
}

/** The accounts of these sites that have a name. */
export const candidatesIn = (sites: readonly ApplicationRecord[]): AccountCandidate[] =>
  sites.flatMap(({ domain = '', alias1, ...site }) =>
    engines.flatMap(({ key: type }) =>
      readList<Partial<PromotionAccount>>(site[type]).flatMap(({ account }) =>
        account ? { account, domain, alias1, type } : [],
      ),
    ),
  );

/** Names alone don't tell accounts apart: other engines and domains may have accounts of the same name. */
export const isSameAccount = (a: AccountCandidate, b: AccountCandidate) =>
  a.domain === b.domain && a.type === b.type && a.account === b.account;

/** The chosen accounts as a site stores them, by search engine. */
export const lentAccounts = (chosen: readonly AccountCandidate[], limit: number) =>
  engines.flatMap(({ key }) => {
    const accounts = chosen.flatMap(({ type, account }): AccountLimit[] => (type === key ? [{ account, limit }] : []));
    return accounts.length ? [{ engine: key, accounts }] : [];
  });

/** Accounts by their domain, in the order in which the first of each was chosen. */
export const byDomain = (chosen: readonly AccountCandidate[]): [domain: string, accounts: AccountCandidate[]][] => {
  const domains = [...new Set(chosen.map(({ domain }) => domain))];
  return domains.map((domain) => [domain, chosen.filter((one) => one.domain === domain)]);
};

/** The chosen accounts as they are lent to a company, by domain. */
export const lentDomains = (chosen: readonly AccountCandidate[], limit: number, companyId: string): LentDomain[] =>
  byDomain(chosen).map(([domain, accounts]) => ({
    domain,
    alias1: accounts[0]?.alias1,
    application: 'pc',
    companyId,
    shareDomain: 1,
    ...Object.fromEntries(
      lentAccounts(accounts, limit).map(({ engine, accounts }) => [engine, JSON.stringify(accounts)]),
    ),
  }));

/** Whether a text is empty or a whole number from 1 on. */
export const isLimit = (text: string) => !checkTextInput({ isInt: true }, text);
