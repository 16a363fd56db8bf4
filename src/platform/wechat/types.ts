export interface WechatAuth {
  code: string;
  /** What the request sent; any app may answer, so the caller compares it. */
  state: string;
}

/** How a shared page looks in WeChat. */
interface WechatPage {
  title?: string;
  description?: string;
  picture: string;
  url: string;
}

/** `url` opens where mini programs don't. */
interface WechatMiniProgram extends WechatPage {
  /** Account id of the mini program. */
  userName: string;
  path: string;
}

/** An order that the backend has laid before WeChat. */
export interface WechatPayment {
  partnerId: string;
  prepayId: string;
  nonceStr: string;
  timeStamp: string;
  sign: string;
}

export interface Wechat {
  register(appId: string, universalLink: string): void;
  isInstalled(): Promise<boolean>;
  /** Asks for a sign-in code; rejects when WeChat fails or the user declines. */
  authorise(scope: 'snsapi_userinfo', state: string): Promise<WechatAuth>;
  /**
   * Has the user pay; rejects when WeChat doesn't open, refuses, or the user cancels. A user who simply switches back
   * to the app leaves it unanswered.
   */
  pay(payment: WechatPayment): Promise<void>;
  /** Both reject when WeChat doesn't open with what is shared. */
  shareMiniProgram(card: WechatMiniProgram): Promise<void>;
  sharePage(page: WechatPage, to: 'chat' | 'moments'): Promise<void>;
  /** A picture on the device. WeChat may read it later: it must stay for a while. */
  sharePicture(picture: { uri: string; name: string }, to: 'chat' | 'moments'): Promise<void>;
}
