import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { pick, randomBy } from './randomBy';

const kinds = ['woman', 'man', 'house', 'room', 'plan', 'idFront', 'idBack', 'licence', 'code'];

/**
 * The pictures that start data names: avatar/1-woman.webp, avatar/1-man.webp, house/1.webp, room/1.webp,
 * plan/1.webp, and papers. There are a few of most kinds; what stands after the folder chooses one.
 */
export function picture(object: string): Buffer | undefined {
  if (object.startsWith('front/')) return read('unknown', object.endsWith('nv.png') ? '1.webp' : '0.webp');
  const [folder = '', ...seed] = object.split('/');
  const sex = object.includes('woman') ? 'woman' : 'man';
  const kind = folder === 'avatar' ? sex : folder;
  if (!kinds.includes(kind)) return undefined;
  const [first = '', ...others] = readdirSync(join(__dirname, kind));
  return read(kind, pick([first, ...others], randomBy(seed.join('/'))));
}

const read = (kind: string, name: string) => readFileSync(join(__dirname, kind, name));
