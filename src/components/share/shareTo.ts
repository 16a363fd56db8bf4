/*
 * Turns one share payload into what WeChat and Douyin expect. Both paths add the employee through
 * the helpers of shareLink, so that a visit can be traced to its sender. The WeChat path checks
 * for the app first and ends its failures in a toast, whereas shootForDouyin hands the result of
 * the SDK, failures included, to its caller.
 */
import { Toast } from '@/api/toast';
import { copyText } from '@/platform/clipboard';
import { setting } from '@/platform/settings';
import { wechat } from '@/platform/wechat';
import { douyinSdk } from './douyinSdk';
import type { SharePayload } from './SharePayload';
import { miniPathOf, withEid } from './shareLink';

/**
 * An empty img falls back to the placeholder too, because of the ||. The url gets its eid here:
 * 'a?b=1' turns into 'a?b=1&eid=…', and 'a' into 'a?eid=…'.
 */
const pageOf = ({ title, description, img, url = '' }: SharePayload, employeeId?: string) => ({
  title,
  description,
  picture: img || `${setting('FRONT_HOST')}/images/noImage2.png`,
  url: withEid(url, employeeId),
});

export async function shareToWechat(channel: 'wechat' | 'friends', payload: SharePayload, employeeId?: string) {
  // A check that fails counts as not installed, and nothing has been copied yet at this point.
  if (!(await wechat.isInstalled().catch(() => false))) return Toast.show('请安装微信');
  const page = pageOf(payload, employeeId);
  try {
    if (channel === 'friends') {
      // Moments show no text of their own: the user pastes it.
      copyText(payload.title ?? '');
      await wechat.sharePage(page, 'moments');
    } else {
      // A path given in the payload is used as it stands; otherwise it is built from middlePath
      // and phonetic, with the eid.
      const program = { userName: setting('WECHAT_MINI_PROGRAM_ID'), path: miniPathOf(payload, employeeId) };
      // The mini program message keeps the title, picture and url of the page and adds its own two
      // fields.
      await wechat.shareMiniProgram({ ...page, ...program });
    }
  } catch (error) {
    console.error('wechat', error);
    Toast.show('分享失败，请重试');
  }
}

/** What Douyin shows with pictures and videos of a house: tags, texts, and the way to its page in the mini app. */
export function douyinTexts(payload: SharePayload, employeeId?: string) {
  // The first tag always contains houseName, so it needs a default, or the text would read
  // 'undefined'. The other names are checked before use.
  const { houseName = '', areaName, businessName, cityName } = payload;
  return {
    mini: true,
    tags: payload.douyinTags ?? [
      `${houseName}买房带你看房产`,
      '房价性价比超高投资楼市新楼盘',
      ...(areaName ? [`${areaName}板块现房房源首付月供低`] : []),
      ...(businessName ? [`${businessName}购房卖房优质楼盘房源`] : []),
      ...(cityName ? [`${cityName}抖音房产实景拍摄带你看房分享买房攻略涨知识`] : []),
    ],
    title: payload.douyinTitle || [houseName, areaName, businessName].filter(Boolean).join('-'),
    desc: payload.douyindesc || payload.description || payload.title,
    url: miniPathOf(payload, employeeId),
  };
}

/** Douyin's camera. */
export const shootForDouyin = (payload: SharePayload, employeeId?: string) =>
  douyinSdk.openRecordPage(douyinTexts(payload, employeeId));
