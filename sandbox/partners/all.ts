/*
 * Maps the partners' names to the functions that set them up; callCentre stands for supervision,
 * and crawling and importing share one module.
 */
import { supervision } from './callCentre/supervision';
import { carrier } from './carrier';
import { crawling, importing } from './cityServices';
import { douyin } from './douyin';
import { im } from './im';
import type { Partner } from './partner';
import { site } from './site';
import { update } from './update';
import { wechat } from './wechat';

export const partners: Record<string, Partner> = {
  callCentre: supervision,
  carrier,
  crawling,
  douyin,
  im,
  importing,
  site,
  update,
  wechat,
};
