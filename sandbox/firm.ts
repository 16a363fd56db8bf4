import { randomInt } from 'node:crypto';
import { EventEmitter } from 'node:events';
import { companies } from './areas/organization/companies';
import { departments } from './areas/organization/departments';
import { type Employee, employees } from './areas/organization/employees';
import { sessions } from './backend/sessions';
import { tickets } from './backend/tickets';
import { sign } from './keys';

export type { Employee };

/** A person's WeChat account. */
export interface WechatIdentity {
  unionId: string;
  name: string;
}

/** An instant message on its way to a signed-in employee. */
interface ImMessage {
  from: string;
  to: string;
  text?: string;
  /** Data and description of a custom message. */
  custom?: { data: string; description?: string };
}

/** The data that everything outside the app shares; an area keeps its own beside it, with `records`. */
export function createFirm({ print = (_line: string) => {} } = {}) {
  const staff = employees();
  const wechat = tickets<WechatIdentity>();
  const carrier = tickets<string>();
  const sms = tickets<string>();
  let made = 0;
  return {
    /** Shows on the console what would reach the user outside the app, such as text messages. */
    print,
    /** When this firm was made; all that its start data tells of happened earlier. */
    openedAt: Date.now(),
    companies: companies(),
    departments: departments(),
    employees: staff,
    /** The employees of the start data: only they can occur in past records that are made up later, on demand. */
    firstEmployees: [...staff],
    sessions: sessions(staff),
    /** An identifier that no other record has. */
    newId: (prefix: string) => `${prefix}${Date.now()}${String(++made).padStart(6, '0')}`,

    wechat: {
      /** The people whose WeChat may authorise the app; the last one has no account yet. */
      identities: [
        ...staff.flatMap(({ unionId, name }) => (unionId ? [{ unionId, name }] : [])),
        { unionId: 'wx-new', name: '新微信用户' },
      ].filter(({ unionId }, i, all) => all.findIndex((one) => one.unionId === unionId) === i),
      issueCode: (identity: WechatIdentity) => wechat.issue(identity),
      identityOf: wechat.read,
      endCode: wechat.end,
    },
    /** One-tap sign-in: the carrier vouches for a number with a token. */
    carrier: { issueToken: (phone: string) => carrier.issue(phone), phoneOf: carrier.read, endToken: carrier.end },
    /** Text messages with sign-in codes. */
    sms: {
      send: (phone: string) => {
        const code = String(randomInt(10_000)).padStart(4, '0');
        sms.issue(code, phone);
        print(`SMS code for ${phone}: ${code}`);
      },
      codeOf: sms.read,
      endCode: sms.end,
    },
    imSignature: (employeeId: string) => sign(`im ${employeeId}`),
    /** Whoever plays the messaging service listens for "message" and delivers it. */
    im: new EventEmitter<{ message: [ImMessage] }>(),
  };
}

export type Firm = ReturnType<typeof createFirm>;
