/** Entries of the intention dictionary that rule out the wishes of the other kind; all others allow both. */
export const intentionIds = { purchase: 'KV601799030812442624372', rent: 'KV601799072029868032869' };
