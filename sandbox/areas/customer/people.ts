/*
 * Makes up people and phone numbers from a random function that the caller passes in. The same
 * sequence of draws gives the same person, so adding or reordering draws changes everybody made
 * from a seed.
 */
import { pick } from '../../pictures/randomBy';

const surnames = '王李张刘陈杨赵黄周吴徐孙胡朱高林何郭马罗梁宋郑谢韩唐冯于董萧程曹袁邓许傅沈曾彭吕苏卢蒋蔡贾丁魏薛叶阎';
const ofMen = [
  '伟',
  '强',
  '磊',
  '洋',
  '勇',
  '杰',
  '涛',
  '明',
  '志远',
  '建国',
  '俊杰',
  '子轩',
  '宇航',
  '家豪',
  '文博',
] as const;
const ofWomen = [
  '芳',
  '娜',
  '敏',
  '静',
  '丽',
  '艳',
  '娟',
  '霞',
  '雨欣',
  '婷婷',
  '佳怡',
  '诗涵',
  '梓萱',
  '思琪',
  '晓燕',
] as const;
const long = [
  '阿依古丽·买买提江·艾合买提',
  '湖东精密机械科技有限公司采购部李经理',
  '欧阳慕容雪晴',
  'Christopher Alexander',
] as const;

export interface Person {
  name: string;
  sex: '男' | '女';
}

export function person(random: () => number): Person {
  const isWoman = random() < 0.45;
  const sex = isWoman ? '女' : '男';
  const chance = random();
  // One draw decides the form: 1% get a long name, the next 24% a surname with a title, and the
  // rest a full name.
  if (chance < 0.01) return { name: pick(long, random), sex };
  // Many people leave only a surname and a title.
  const surname = surnames.charAt(Math.floor(random() * surnames.length));
  if (chance < 0.25) return { name: surname + (isWoman ? '女士' : '先生'), sex };
  return { name: surname + pick(isWoman ? ofWomen : ofMen, random), sex };
}

/**
 * Eleven digits in all: 1, three from the list and seven drawn, so a draw of 42 becomes 0000042.
 */
export const phoneNumber = (random: () => number) =>
  `1${pick(['380', '391', '520', '866', '990'], random)}${String(Math.floor(random() * 1e7)).padStart(7, '0')}`;

/**
 * 13801234567 becomes 138****4567; anything shorter than seven characters stays as it is.
 */
export const masked = (phone: string) => phone.replace(/^(.{3}).*(.{4})$/, '$1****$2');
