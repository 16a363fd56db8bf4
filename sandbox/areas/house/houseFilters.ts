/** In their usual order lists begin with what is pinned. */
export const pinnedFirst = <Params extends { sort?: string }>(params: Params): Params => ({
  ...params,
  sort: params.sort?.startsWith('updateTime:desc') ? `isTop:desc|${params.sort}` : params.sort,
});

/** Splits a range into two parameters, as filters of the kind `overlap` read it. */
export function rangeOf(range: string | undefined, from: string, to: string): Record<string, string | undefined> {
  const [low, high] = range?.split('|') ?? [];
  return { [from]: low, [to]: high };
}
