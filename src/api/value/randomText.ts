import { random } from '@/platform/random';

/** Letters and digits that can't be mistaken for one another. */
const letters = 'ABCDEFGHJKMNPQRSTWXYZabcdefhijkmnprstwxyz2345678';

/** An unguessable text; every letter is equally likely. */
export function randomText(length: number, alphabet = letters): string {
  const fair = 256 - (256 % alphabet.length);
  let text = '';
  while (text.length < length) {
    const [byte = 0] = random.fill(new Uint8Array(1));
    if (byte < fair) text += alphabet[byte % alphabet.length];
  }
  return text;
}
