/*
 * Signs employees in by password, SMS code, earlier sign-in or WeChat, and keeps for each device
 * the list of who used it. A sign-in first collects the accounts that the given proof fits and
 * drops the locked ones. If several remain, the client gets only their company ids and has to ask
 * again with one of them. Only when a single account is left are codes ended, WeChat bound, the
 * device remembered and the session answer made. Registration shares the SMS check and the
 * remembering of devices.
 */
import {
  type LoginDevice,
  type LoginParams,
  type LoginRecordEntry,
  signInWays,
  wechatBinding,
} from '@/api/record/app/signIn';
import { type Operations, Refusal } from '../../backend/operation';
import { records } from '../../backend/records';
import { signedIn } from '../../backend/signedIn';
import type { Employee, Firm, WechatIdentity } from '../../firm';
import { decrypt, encryptForClient } from '../../keys';
import { suzhou } from '../organization/companies';
import { employeeId } from '../organization/employees';
import { recordSignIn } from '../organization/role/loginDevices';

/** Who signed in on which device, newest first. */
const devices = records(() => new Map<string, LoginRecordEntry[]>());

export const signIn: Operations = {
  loginCode: {
    public: true,
    run: ({ params, firm }) => {
      if (!/^1\d{10}$/.test(params.phone)) throw new Refusal(40010, '手机号格式不正确');
      firm.sms.send(params.phone);
    },
  },

  login: {
    public: true,
    run: ({ params, firm }) => {
      const proven = accountsOf(params, firm);
      const open = proven.filter(({ locked }) => !locked);
      // Besides locked accounts, this also catches a company id that none of the proven accounts
      // belongs to, since `chosen` may return an empty list.
      if (!open.length) throw new Refusal(40018, '账号已停用，请联系公司管理员');
      const [user, another] = open;
      // Nothing has been ended or bound yet, so the same code still works when the client repeats
      // the request with the chosen company.
      if (!user || another) return { companyIds: open.map(({ companyId }) => companyId) };

      // Binding comes before the SMS code is ended: if the account already has another WeChat, the
      // refusal leaves the code usable.
      if (params.type === signInWays.wechat) bindWechat(user, params.code, firm);
      const smsPhone = params.type === signInWays.sms || params.type === signInWays.wechat ? params.phone : undefined;
      if (smsPhone) firm.sms.endCode(smsPhone);
      remember(params.loginDevice, user, firm);
      return signedIn(user, firm);
    },
  },

  logout: { public: true, run: ({ headers, firm }) => firm.sessions.end(headers.get('authorization') ?? '') },

  thirdBind: ({ params, user, firm }) => {
    if (params.employeeId !== user.employeeId) throw new Refusal(40300, '只能绑定本人的账号');
    // Every other `bindType` removes the binding, after which another WeChat identity can be
    // bound.
    if (params.bindType === wechatBinding.bind) bindWechat(user, params.code, firm);
    else user.unionId = undefined;
  },

  loginRecord: {
    public: true,
    run: ({ params, firm }) => {
      // An unreadable address becomes the empty string, under which `remember` stores nothing, so
      // the answer is an empty list.
      const macAddress = decrypt(params.macAddress) ?? '';
      const entries = devices(firm).get(macAddress) ?? [];
      return entries.map((entry) => ({ ...entry, macAddress: encryptForClient(macAddress) }));
    },
  },
};

/** The accounts that a sign-in proves to be one's own: several when the person works for several companies. */
function accountsOf(params: LoginParams, firm: Firm): Employee[] {
  switch (params.type) {
    case signInWays.password:
      return byPassword(params.companyId, params.username, decrypt(params.password), firm);
    case signInWays.sms:
      return byPhone(params.phone, params.code, params.companyId, firm);
    case signInWays.history:
      return byHistory(params.loginHistory, params.loginDevice.macAddress, firm);
    case signInWays.wechat:
      return byWechat(params, firm);
    default:
      throw new Refusal(40010, '不支持的登录方式');
  }
}

const chosen = (accounts: Employee[], companyId?: string) =>
  companyId ? accounts.filter((one) => one.companyId === companyId) : accounts;

function byPassword(company = '', username = '', password: string | undefined, firm: Firm): Employee[] {
  // The company can be given by its account name or by its id.
  const companyIds = firm.companies
    .filter((one) => one.account === company || one.companyId === company)
    .map(({ companyId }) => companyId);
  if (!companyIds.length) throw new Refusal(40011, '公司账号不存在');
  const found = firm.employees.filter(
    (one) => companyIds.includes(one.companyId) && one.loginName === username && one.password === password,
  );
  if (!found.length) throw new Refusal(40012, '员工账号或密码错误');
  return found;
}

/**
 * Only compares; ending the code is up to the caller, because a sign-in may need it a second time.
 * A missing code is refused at once and can't pass by equalling a missing stored one.
 */
export function checkSmsCode(phone: string, code: string | undefined, firm: Firm) {
  if (!code || firm.sms.codeOf(phone) !== code) throw new Refusal(40013, '验证码错误或已失效');
}

function byPhone(phone: string, code: string | undefined, companyId: string | undefined, firm: Firm): Employee[] {
  // The code is checked before the account is looked up, so only somebody with a valid code learns
  // whether the number is registered.
  checkSmsCode(phone, code, firm);
  const found = firm.employees.filter((one) => one.phone === phone);
  if (!found.length) throw new Refusal(40014, '该手机号尚未注册');
  return chosen(found, companyId);
}

/** Signs in again from the list of earlier sign-ins. `loginHistory` joins the ids of device, employee and company. */
function byHistory(loginHistory: string, macAddress: string | undefined, firm: Firm): Employee[] {
  // Only device and employee are used. If decryption fails, the device is empty and the employee
  // undefined, which ends in the refusal below.
  const [device, employeeId] = (decrypt(loginHistory) ?? '').split('|');
  const entry = devices(firm)
    .get(device ?? '')
    ?.find((one) => one.employeeId === employeeId);
  const user = firm.employees.find((one) => one.employeeId === employeeId);
  // The entry must exist and not be expired, and the list must come from the very device that is
  // now signing in.
  if (!entry || entry.loginFlag || !user || device !== macAddress)
    throw new Refusal(40015, '登录记录已失效，请用其他方式登录');
  return [user];
}

/** A WeChat identity without an account can be sent with the phone code or password of one, which binds the two. */
function byWechat(params: LoginParams & { type: typeof signInWays.wechat }, firm: Firm): Employee[] {
  const { unionId } = identityOf(params.code, firm);
  // A phone takes precedence over a user name, and both over an existing binding. `login` does the
  // binding later, once a single account is left.
  if (params.phone) return byPhone(params.phone, params.msgCode, params.companyId, firm);
  if (params.username) return byPassword(params.companyId, params.username, params.password, firm);
  const found = firm.employees.filter((one) => one.unionId === unionId);
  if (!found.length) throw new Refusal(40017, '该微信尚未绑定账号，请先登录账号');
  return chosen(found, params.companyId);
}

function identityOf(code: string, firm: Firm): WechatIdentity {
  const identity = firm.wechat.identityOf(code);
  if (!identity) throw new Refusal(40016, '微信授权已失效，请重新授权');
  return identity;
}

function bindWechat(user: Employee, code: string, firm: Firm) {
  const { unionId } = identityOf(code, firm);
  // Binding the same identity again is allowed; a different one must first be unbound through
  // `thirdBind`.
  if (user.unionId && user.unionId !== unionId) throw new Refusal(40019, '该账号已绑定其他微信');
  user.unionId = unionId;
  firm.wechat.endCode(code);
}

export function remember(device: LoginDevice, user: Employee, firm: Firm) {
  const { macAddress } = device;
  if (!macAddress) return;
  recordSignIn(device, user, firm);
  const entry = { id: firm.newId('LR'), employeeId: user.employeeId, companyId: user.companyId };
  // The user's old entry gives way to a new one at the front: with B, A stored, a sign-in of A
  // leaves A, B. An expired entry of the same user disappears this way too.
  const others = devices(firm).get(macAddress) ?? [formerUser];
  devices(firm).set(macAddress, [entry, ...others.filter((one) => one.employeeId !== user.employeeId)]);
}

/** Every device starts with the expired sign-in of a colleague. */
const formerUser: LoginRecordEntry = {
  id: 'LR1700000000000000001',
  employeeId: employeeId(9),
  companyId: suzhou,
  loginFlag: true,
};
