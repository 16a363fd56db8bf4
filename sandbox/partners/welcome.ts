import { employeeId } from '../areas/organization/employees';
import type { Sandbox } from '../server';
import { arrivals } from './im';

const colleague = employeeId(2);
const anotherColleague = employeeId(3);

/** Shows whoever signs in for the first time how a message and a notice arrive. */
export function welcome({ firm, push }: Sandbox) {
  const welcomed = new Set<string>();
  arrivals(firm).on('signIn', (user) => {
    if (welcomed.has(user)) return;
    welcomed.add(user);
    setTimeout(() => {
      const from = user === colleague ? anotherColleague : colleague;
      firm.im.emit('message', { from, to: user, text: '早上好！今天的晨会改到九点半，记得带上客户名单～' });
    }, 6_000);
    setTimeout(
      () => push(user, { type: 12, title: '系统通知', desc: '欢迎使用Tesmora，重要的通知会出现在这里。' }),
      12_000,
    );
  });
}
