/*
 * Plays WeChat's part in a browser, with dialogs for its screens and the partner for its accounts
 * and orders. Signing in and paying first fetch what the dialog shows, then pass the user's choice
 * on to the partner or throw. Sharing shows a dialog and sends nothing.
 */
import { partner } from '@/platform/partner.web';
import { choose } from '@/platform/standIn.web';
import type { Wechat, WechatAuth } from './types';

interface Phone {
  installed: boolean;
  identities: { unionId: string; name: string }[];
}

const phone = () => partner<Phone>('wechat');

export const wechat: Wechat = {
  register() {},
  isInstalled: async () => (await phone()).installed,
  async authorise(_, state) {
    const { identities } = await phone();
    const name = await choose('微信：允许此应用使用你的昵称和头像？', [...identities.map((one) => one.name), '拒绝']);
    // `拒绝` comes last among the choices and is no identity's entry, so choosing it ends in
    // `refused`.
    const identity = identities.find((one) => one.name === name);
    if (!identity) throw new Error('refused');
    return partner<WechatAuth>('wechat/code', { unionId: identity.unionId, state });
  },
  async pay({ prepayId }) {
    const fee = await partner<number>('wechat/order', { prepayId });
    const answer = await choose(`微信支付：向Tesmora支付 ¥${fee.toFixed(2)}`, ['支付', '支付出错', '取消']);
    // The chosen label becomes the error's message: `取消` and `支付出错` reject before the order is
    // marked as paid.
    if (answer !== '支付') throw new Error(answer);
    await partner('wechat/pay', { prepayId });
  },
  shareMiniProgram: (card) => share('发送小程序给朋友', card),
  sharePicture: ({ name }, to) => share(to === 'chat' ? '发送图片给朋友' : '分享图片到朋友圈', { name }),
  sharePage: (page, to) => share(to === 'chat' ? '发送网页给朋友' : '分享网页到朋友圈', page),
};

/** Shows what WeChat was handed; like WeChat it doesn't tell whether that was sent. */
async function share(action: string, shared: object) {
  const lines = Object.entries(shared).map(([name, value]) => `${name}：${value}`);
  await choose([`微信：${action}`, ...lines].join('\n'), ['发送', '取消']);
}
