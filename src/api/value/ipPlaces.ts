/** The places in "中国|0|江苏省|苏州市|移动", the largest first; a part that isn't known is 0. */
export const ipPlaces = (ipAddress?: string): string[] =>
  (ipAddress ?? '').split('|').filter((part) => Number(part) !== 0);

/** The city among them: the last part names the network. */
export const ipCity = (ipAddress?: string): string | undefined => {
  const places = ipPlaces(ipAddress);
  return places.at(-2) ?? places[0];
};
