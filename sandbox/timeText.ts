const two = (part: number) => (part < 10 ? `0${part}` : part);

/** As the backend writes times. Each sandbox starts with tens of thousands, so no library formats them. */
export function timeText(time: number | Date = Date.now()) {
  const at = new Date(time);
  const date = `${at.getFullYear()}-${two(at.getMonth() + 1)}-${two(at.getDate())}`;
  return `${date} ${two(at.getHours())}:${two(at.getMinutes())}:${two(at.getSeconds())}`;
}
