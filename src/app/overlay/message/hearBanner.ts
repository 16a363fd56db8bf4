import { AppState } from 'react-native';
import { announce } from '@/components/ui/dialog/announce';
import { playSound } from '@/platform/sound';
import type { BannerEntry } from './bannerEntry';

const receive = require('@/asset/sound/laobanzhunbeijiekehu.mp3');
const news = require('@/asset/sound/tesmoralaixiaoxi.mp3');

/** What a notice type says aloud; the others are silent. */
const sounds: Record<number, number | undefined> = {
  1: require('@/asset/sound/xietongtixing.mp3'),
  2: receive,
  3: receive,
  4: require('@/asset/sound/tesmorameiyuela.mp3'),
  5: require('@/asset/sound/ziyuantiaoshubuzu.mp3'),
  6: require('@/asset/sound/kehuzhaobudaonin.mp3'),
  7: news,
  8: news,
  10: require('@/asset/sound/laobantesmoralaikehu.mp3'),
  11: news,
  12: news,
};

/** Milliseconds in which a sound is over: of a burst of notices only the first is heard. */
const longest = 3000;
let playedAt = 0;

/** Plays the sound of a banner, and has a screen reader read it. */
export function hearBanner({ type, title, desc }: BannerEntry) {
  announce(`${title} ${desc}`);
  const sound = sounds[type];
  if (!sound || AppState.currentState !== 'active' || Date.now() - playedAt < longest) return;
  playedAt = Date.now();
  playSound(sound);
}
