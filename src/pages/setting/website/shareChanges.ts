/**
 * A step in how the fees of a site are shared. It changes the percentages as they are stored by then, and answers nothing
 * if somebody else has changed the same place meanwhile.
 */
export type ShareChange = (now: readonly string[]) => readonly string[] | undefined;

/** If a colleague has switched sharing on already, theirs stays. */
export const switchedOn: ShareChange = (now) => (now.length ? now : ['100']);

export const switchedOff: ShareChange = () => [];

/** Only the last share can be removed. */
export const withoutLast =
  (seen: readonly string[]): ShareChange =>
  (now) =>
    now.length === seen.length && now.at(-1) === seen.at(-1) ? now.slice(0, -1) : undefined;

/** A new share goes to the end. */
export const withShare =
  (seen: readonly string[], at: number, rate: string): ShareChange =>
  (now) => {
    if (at >= seen.length) return [...now, rate];
    return now[at] === seen[at] ? now.map((one, place) => (place === at ? rate : one)) : undefined;
  };
