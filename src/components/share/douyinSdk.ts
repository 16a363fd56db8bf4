import { Toast } from '@/api/toast';
import { douyinModule } from '@/platform/douyin';
import type { DouyinModule } from '@/platform/douyin/types';
import { setting } from '@/platform/settings';

const miniApp = {
  /** Attaches the mini-app anchor that `appId` and `url` name. */
  mini: false,
  tags: [] as string[],
  title: '请传入标题',
  desc: '请传入描述',
  /** Page path in the mini app. */
  url: 'pages/cityIndex/index',
  appId: setting('DOUYIN_MINI_APP_ID'),
};

const publication = {
  ...miniApp,
  /** Local paths of the pictures or videos. */
  medias: [] as string[],
  /** All pictures in one post. */
  isAlbum: false,
  mediaType: 'image' as 'image' | 'video',
  directly: false,
  content: '',
};

const card = { type: 'html', title: '网页标题', desc: '网页描述', url: '', thumb: '', image: '图片地址' };

type Options<Defaults> = Partial<Defaults> & Record<string, unknown>;

const missing = (_: unknown, callback: () => void) => {
  Toast.show('当前版本不支持抖音');
  callback();
};
const absent: DouyinModule = {
  register() {},
  auth: (scope, callback) => missing(scope, () => callback(-1)),
  openRecordPage: missing,
  publish: missing,
  share: missing,
};
const sdk = douyinModule ?? absent;

/** The one way to Douyin: callers name only what differs from the defaults. */
export const douyinSdk = {
  auth: (scope: string, callback?: (answer: { errCode: number; authCode?: string }) => void) =>
    sdk.auth(scope, (errCode, authCode) => callback?.({ errCode, authCode })),

  openRecordPage: (options: Options<typeof miniApp> = {}, callback = () => {}) =>
    sdk.openRecordPage({ ...miniApp, ...options }, callback),

  /** Calls back once the media are no longer needed. */
  publish: (options: Options<typeof publication> = {}, callback = () => {}) =>
    sdk.publish({ ...publication, ...options }, callback),

  share(options: Options<typeof card> = {}, callback = () => {}) {
    const shared = { ...card, ...options };
    if (shared.type === 'html') {
      shared.thumb = encodeURI(shared.thumb);
      if (shared.url) shared.url = `${setting('DOUYIN_REDIRECT_URL')}?douyinRedirect=${encodeURIComponent(shared.url)}`;
    }
    sdk.share(shared, callback);
  },
};
