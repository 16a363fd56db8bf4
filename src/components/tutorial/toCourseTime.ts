/** A length as minutes and seconds: 01:15, or in words 1分15秒. */
export function toCourseTime(seconds = 0, inWords = false): string {
  // Phones measure videos more exactly.
  const whole = Math.round(Number(seconds) || 0);
  const minutes = Math.floor(whole / 60);
  const rest = whole % 60;
  if (inWords) return minutes ? `${minutes}分${rest}秒` : `${rest}秒`;
  return [minutes, rest].map((part) => String(part).padStart(2, '0')).join(':');
}
