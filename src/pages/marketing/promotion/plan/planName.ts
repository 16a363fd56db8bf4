const prefix = 'S-';

/** Splits a plan's name into the part that users may change, and the `suffix` with the device and the number. */
export function planNameParts(campaignName = '') {
  const marker = campaignName.search(/-(M|PC)-/);
  const end = marker < 0 ? campaignName.length : marker;
  return {
    name: campaignName.slice(campaignName.startsWith(prefix) ? prefix.length : 0, end),
    suffix: campaignName.slice(end),
  };
}

export const planName = (name: string, suffix: string) => prefix + name + suffix;
