/** Sample posts: the backend doesn't list those of an account yet. */
export const samplePosts: { id: number; cover?: number }[] = [
  { id: 1, cover: require('@/asset/img/douyin/0.webp') },
  { id: 2, cover: require('@/asset/img/douyin/1.webp') },
  { id: 3 },
  { id: 4, cover: require('@/asset/img/douyin/2.webp') },
  { id: 5, cover: require('@/asset/img/douyin/3.webp') },
  { id: 6, cover: require('@/asset/img/douyin/4.webp') },
];

/** The cover of a post without a picture. */
export const defaultCover: number = require('@/asset/img/douyin/5.webp');

export const sampleVideo: number = require('@/asset/video/sample.mp4');

export const sampleTopics = '#苏州买房 #湖东公馆';
export const sampleText = '三室两厅南北通透，带你看看真实采光。';
