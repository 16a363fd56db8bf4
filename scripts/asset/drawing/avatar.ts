/*
 * Draws portraits as SVG text. A seed starts one stream of random numbers, and each choice takes
 * the next, so the same seed gives the same face. Reordering the choices, or changing the lists
 * they pick from, alters existing portraits. The silhouette uses no chance and depends only on its
 * argument.
 */
import { pick, randomBy } from '../../../sandbox/pictures/randomBy';

const grounds = ['#d9e8fb', '#dff1ec', '#fde9dc', '#ece5fa', '#fbe6ea', '#e6eef3'] as const;
const skins = ['#f7d3b5', '#f2c6a0', '#ffdcc2', '#eebd95'] as const;
const hairs = ['#2c2a33', '#3a2d2a', '#4b3428', '#23262e'] as const;
const clothes = ['#2f6fb5', '#3b4a63', '#4f8a7b', '#8a5a83', '#b5654a', '#5a6f9c'] as const;

const short = [
  'M35 52C31 26 46 18 62 19c18 0 27 13 23 33-3-10-8-14-14-16-12 4-25 3-30 0-3 4-5 9-6 16z',
  'M35 53c-5-22 6-35 26-35 17 0 28 12 24 35-2-9-4-13-9-18-8 5-16 5-25 2-7 2-13 7-16 16z',
  'M36 50c-4-20 7-31 24-31s28 12 24 31l-5-14c-12-5-26-5-38 0z',
] as const;
/**
 * Drawn behind the body, with one of the fringes in front of the head.
 */
const long = [
  'M60 17c-20 0-30 14-29 34 1 15-1 26-5 35h68c-4-9-6-20-5-35 1-20-9-34-29-34z',
  'M60 17c-19 0-29 13-28 31 0 10 0 18 2 26h52c2-8 2-16 2-26 1-18-9-31-28-31z',
] as const;
const fringes = [
  'M37 52c0-18 9-26 23-26s23 8 23 26c-5-8-9-13-12-17-8 7-22 10-34 17z',
  'M37 51c0-17 9-25 23-25s23 8 23 25c-4-5-6-9-8-14-10 4-22 4-31 0-2 5-4 9-7 14z',
  'M37 54c-1-19 9-28 22-28 15 0 25 9 24 28-3-12-9-18-24-24-8 8-16 12-22 24z',
] as const;

export function avatar(seed: string): string {
  const random = randomBy(seed);
  // Looks for "woman" because that word also contains "man"; any other seed gives short hair.
  const isWoman = seed.includes('woman');
  // Takes the first four numbers, in this order. A number of 0.5 picks index 3 of the six grounds,
  // '#ece5fa'.
  const [ground, skin, hair, cloth] = [grounds, skins, hairs, clothes].map((colours) => pick(colours, random));
  const head = `<path d="M52 70h16v16a8 8 0 0 1-16 0z" fill="${skin}"/><path d="M52 73c5 5 11 5 16 0v5c-5 4-11 4-16 0z" opacity=".12"/><ellipse cx="60" cy="53" rx="22" ry="25" fill="${skin}"/>`;
  const face =
    '<g fill="#3a2f2f"><circle cx="52" cy="55" r="1.9"/><circle cx="68" cy="55" r="1.9"/></g><path d="M54 65c4 4 8 4 12 0" fill="none" stroke="#b4604d" stroke-width="2" stroke-linecap="round"/>';
  // Takes a number whether or not glasses appear, for about three faces in ten.
  const glasses =
    random() < 0.3
      ? '<g fill="none" stroke="#40485a" stroke-width="1.6"><circle cx="51" cy="55" r="6.5"/><circle cx="69" cy="55" r="6.5"/><path d="M57.5 55h5"/></g>'
      : '';
  const body = `<path d="M18 120c0-24 17-35 34-37 4 6 12 6 16 0 17 2 34 13 34 37z" fill="${cloth}"/><path d="M52 83l8 13 8-13 5 2-13 23-13-23z" fill="#fff" opacity=".9"/>`;
  // Only a woman's portrait takes a number here, so the front hair uses the seventh number for her
  // and the sixth otherwise.
  const back = isWoman ? `<path d="${pick(long, random)}" fill="${hair}"/>` : '';
  const front = `<path d="${pick(isWoman ? fringes : short, random)}" fill="${hair}"/>`;
  // Later shapes cover earlier ones: long hair lies behind the body, and the fringe over the head.
  return `<svg xmlns="http://www.w3.org/2000/svg" width="240" height="240" viewBox="0 0 120 120"><rect width="120" height="120" fill="${ground}"/>${back}${body}${head}${front}${face}${glasses}</svg>`;
}

/** Stands in for a person without a photo. */
export function silhouette(isWoman: boolean): string {
  const [ground, figure] = isWoman ? ['#fbe4ec', '#e59ab5'] : ['#dcebfb', '#7fb0e6'];
  // Shares the first long shape with the portraits, so editing that path changes both.
  const hair = isWoman ? `<path d="${long[0]}" fill="${figure}" opacity=".55"/>` : '';
  return `<svg xmlns="http://www.w3.org/2000/svg" width="240" height="240" viewBox="0 0 120 120"><rect width="120" height="120" fill="${ground}"/>${hair}<g fill="${figure}"><circle cx="60" cy="50" r="21"/><path d="M20 120c0-26 18-40 40-40s40 14 40 40z"/></g></svg>`;
}
