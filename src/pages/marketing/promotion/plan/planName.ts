const prefix = 'S-';

/** What users may change of a plan's name, and what follows it: where it is shown, and its number. */
export function planNameParts(campaignName = '') {
  const marker = campaignName.search(/-(M|PC)-/);
  const end = marker < 0 ? campaignName.length : marker;
  return {
    name: campaignName.slice(campaignName.startsWith(prefix) ? prefix.length : 0, end),
    suffix: campaignName.slice(end),
  };
}

export const planName = (name: string, suffix: string) => prefix + name + suffix;
