import { avatar, silhouette } from './avatar';
import { floorPlan, house, room } from './house';

const drawn: Record<string, (seed: string) => string> = { avatar, house, room, plan: floorPlan };

/**
 * The pictures that start data names: avatar/1-woman.svg, avatar/1-man.svg, house/1.svg, room/1.svg,
 * plan/1.svg. What stands after the folder is the seed, so there are as many as one likes.
 */
export function picture(object: string): string | undefined {
  if (object.startsWith('front/')) return silhouette(object.endsWith('nv.png'));
  const [folder = '', ...seed] = object.split('/');
  return Object.hasOwn(drawn, folder) ? drawn[folder]?.(seed.join('/')) : undefined;
}
