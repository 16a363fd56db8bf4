/*
 * Turns website records into groups of accounts for one engine, by reading the record field that
 * belongs to the engine. Missing sites count as an empty list.
 */
import type { PromoEngine } from '@/api/record/marketing/campaign';
import type { ApplicationRecord } from '@/api/record/setting/application';
import { readList } from '@/api/value/readJson';
import type { PromoAccount } from '../marketingForm';

/**
 * The satisfies clause makes an engine without an entry here a compile error.
 */
const accountKeys = {
  baiduPromo: 'baiduAccount',
  sougouPromo: 'sougouAccount',
  shenmaPromo: 'shenmaAccount',
} as const satisfies Record<PromoEngine, keyof ApplicationRecord>;

/** The accounts at one search engine, grouped by website; websites without any are left out. */
export const accountOptions = (sites: readonly ApplicationRecord[] = [], engine: PromoEngine) =>
  sites.flatMap(({ domain, shareDomain, ...site }) => {
    // Entries without an account name are dropped, and the website's domain is copied into each
    // one that stays.
    const accounts = readList<Partial<PromoAccount>>(site[accountKeys[engine]]).flatMap(
      ({ account }): PromoAccount[] => (account ? [{ domain, account, ...(shareDomain && { shareDomain }) }] : []),
    );
    return accounts.length ? [{ domain, shareDomain, accounts }] : [];
  });
