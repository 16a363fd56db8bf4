import { random } from '@/platform/random';

/** Letters and digits that can't be mistaken for one another. */
const letters = 'ABCDEFGHJKMNPQRSTWXYZabcdefhijkmnprstwxyz2345678';

/** Bytes from here on are drawn again, or the first letters would come more often than the others. */
const fair = 256 - (256 % letters.length);

/** An unguessable text. */
export function randomText(length: number): string {
  let text = '';
  while (text.length < length) {
    const [byte = 0] = random.fill(new Uint8Array(1));
    if (byte < fair) text += letters[byte % letters.length];
  }
  return text;
}
