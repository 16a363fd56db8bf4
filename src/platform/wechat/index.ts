import { encodedUrl } from '../encodedUrl';
import type { Wechat } from './types';

const scenes = { chat: 0, moments: 1 };
/** The released version of a mini program, not its test or trial version. */
const released = 0;

let ready: Promise<typeof import('expo-native-wechat')> | undefined;

async function start(appid: string, universalLink: string) {
  const sdk = await import('expo-native-wechat');
  await sdk.registerApp({ appid, universalLink });
  return sdk;
}

/** The SDK answers nothing before it is registered. */
async function registered() {
  if (!ready) throw new Error('WeChat is not registered');
  return ready;
}

/** An empty address would crash the app on iOS. */
const cover = (picture: string) => (picture ? encodedUrl(picture) : undefined);

/** The package promises a boolean and hands over the whole event, also when WeChat refuses. */
async function ok(answer: Promise<unknown>) {
  const event = (await answer) as { success?: boolean } | undefined;
  return Boolean(event?.success);
}

async function taken(shared: Promise<boolean>) {
  if (!(await ok(shared))) throw new Error('WeChat took nothing');
}

export const wechat: Wechat = {
  register(appId, universalLink) {
    ready ??= start(appId, universalLink);
    ready.catch((error) => {
      ready = undefined;
      console.error('wechat', error);
    });
  },
  async isInstalled() {
    const { isWechatInstalled } = await registered();
    return ok(isWechatInstalled());
  },
  async authorise(scope, state) {
    const { sendAuthRequest } = await registered();
    const { data } = await sendAuthRequest({ scope, state });
    return { code: data.code, state: data.state };
  },
  async pay({ partnerId, prepayId, nonceStr, timeStamp, sign }) {
    const { requestPayment } = await registered();
    await requestPayment({ partnerId, prepayId, nonceStr, timeStamp: String(timeStamp), sign });
  },
  async shareMiniProgram({ url, picture, ...card }) {
    const { shareMiniProgram } = await registered();
    const program = { ...card, webpageUrl: url, coverUrl: cover(picture), miniprogramType: released };
    // On Android the call fails without this field.
    await taken(shareMiniProgram({ ...program, withShareTicket: false }));
  },
  async sharePage({ url, picture, ...page }, to) {
    const { shareWebpage } = await registered();
    await taken(shareWebpage({ ...page, webpageUrl: url, coverUrl: cover(picture), scene: scenes[to] }));
  },
  // The package shares only pictures from the web. So the system's own sheet shares this one, and the user chooses
  // WeChat there.
  async sharePicture({ uri }) {
    const { shareAsync } = await import('expo-sharing');
    await shareAsync(uri, { mimeType: 'image/jpeg' });
  },
};
