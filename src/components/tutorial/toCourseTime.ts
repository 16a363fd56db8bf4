/** A length as minutes and seconds: 01:15, or in words 1分15秒. */
export function toCourseTime(seconds = 0, inWords = false): string {
  const minutes = Math.floor(seconds / 60);
  const rest = seconds % 60;
  if (inWords) return minutes ? `${minutes}分${rest}秒` : `${rest}秒`;
  return [minutes, rest].map((part) => String(part).padStart(2, '0')).join(':');
}
