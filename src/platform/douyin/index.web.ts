/*
 * Plays Douyin's login and sharing in a browser. `auth` lets the user pick one of the names from
 * `partner` and answers 0 with a code, or -2 without one. The other three methods share `open`,
 * which lists the options it was given and calls back whichever button is chosen.
 */
import { partner } from '@/platform/partner.web';
import { choose } from '@/platform/standIn.web';
import type { DouyinModule } from './types';

const cancelled = -2;

/** Shows what Douyin was handed; the module calls back once it is done with it. */
async function open(page: string, options: object, callback: () => void) {
  const lines = Object.entries(options).map(([name, value]) => `${name}：${JSON.stringify(value)}`);
  await choose(`抖音${page}\n${lines.join('\n')}`, ['发布', '返回']);
  callback();
}

export const douyinModule: DouyinModule | undefined = {
  register() {},
  async auth(scope, callback) {
    const people = await partner<string[]>('douyin');
    const name = await choose('抖音：授权此应用获取你的公开信息？', [...people, '拒绝']);
    // Any answer but an offered name, such as 拒绝, ends here before a code is requested.
    if (!people.includes(name)) return callback(cancelled);
    const { code } = await partner<{ code: string }>('douyin/code', { name, scope });
    callback(0, code);
  },
  openRecordPage: (options, callback) => void open('拍摄', options, callback),
  publish: (options, callback) => void open('发布', options, callback),
  share: (options, callback) => void open('分享', options, callback),
};
