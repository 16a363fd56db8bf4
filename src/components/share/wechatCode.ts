import { Toast } from '@/api/toast';
import { randomText } from '@/api/value/randomText';
import { singly } from '@/api/value/singly';
import { wechat } from '@/platform/wechat';

/** Asks the user's WeChat for a sign-in code; without one a toast has told why. */
export const wechatCode = singly(async (): Promise<string | undefined> => {
  const state = randomText(16);
  try {
    const installed = await wechat.isInstalled();
    const answer = installed ? await wechat.authorise('snsapi_userinfo', state) : undefined;
    // Any app can send an answer; only the one to this request signs in.
    if (answer?.code && answer.state === state) return answer.code;
    Toast.show(installed ? '操作失败' : '请安装微信');
  } catch {
    Toast.show('操作失败');
  }
});
