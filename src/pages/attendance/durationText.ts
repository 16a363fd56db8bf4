/** "8小时30分"; empty for none. */
export const durationText = (minutes: number): string => {
  const hours = Math.floor(minutes / 60);
  const rest = minutes % 60;
  // A part of zero is left out: 480 gives "8小时", 5 gives "5分".
  return `${hours ? `${hours}小时` : ''}${rest ? `${rest}分` : ''}`;
};
