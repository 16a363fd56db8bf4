/*
 * Plays the carrier's sign-in in a browser: the sandbox's carrier service supplies the numbers, a
 * dialog stands for the carrier's page, and the chosen number is exchanged for a result.
 */
import { partner } from '@/platform/partner.web';
import { choose } from '@/platform/standIn.web';
import type { QuickPass, QuickPassResult } from './types';

interface Line {
  available: boolean;
  /** The numbers that this phone may turn out to have. */
  phones: string[];
}

const line = () => partner<Line>('carrier');

export const quickPass: QuickPass = {
  initialize() {},
  prefetch: async () => (await line()).available,
  async loginAuth() {
    const { phones } = await line();
    // The two extra choices are matched by their text below, so both places must agree.
    const chosen = await choose('运营商：本机号码一键登录', [...phones, '其他手机号', '返回']);
    if (chosen === '返回') return { kind: 'left' };
    if (chosen === '其他手机号') return { kind: 'otherPhone' };
    return partner<QuickPassResult>('carrier/token', { phone: chosen });
  },
};
