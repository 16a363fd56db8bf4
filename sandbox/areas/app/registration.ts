/*
 * Lets agents open an account in the solo company by phone and complete their personal data
 * afterwards. Registering first proves the phone number, then finds or creates the solo account
 * with that number and signs it in, so an agent who registers twice gets the same account again.
 * The later step works on the signed-in employee and changes that record in place, linking it to a
 * referrer if a code was given.
 */
import { randomUUID } from 'node:crypto';
import { soloCompanyId } from '@/api/appConfig';
import type { RegisterParams } from '@/api/record/app/signIn';
import { getIdCardInfo } from '@/api/value/idCardValidator';
import { type Operations, Refusal } from '../../backend/operation';
import { signedIn } from '../../backend/signedIn';
import type { Employee, Firm } from '../../firm';
import { departmentId } from '../organization/departments';
import { personnelOf } from '../organization/employeeOperations';
import { roleId } from '../organization/role/roles';
import { checkSmsCode, remember } from './signIn';

/** Single agents register themselves for the personal edition. */
export const registration: Operations = {
  registerAccount: {
    public: true,
    run: ({ params, firm }) => {
      const phone = provenPhone(params, firm);
      const known = firm.employees.find((one) => one.companyId === soloCompanyId && one.phone === phone);
      if (known?.locked) throw new Refusal(40018, '账号已停用，请联系客服');
      const user = known ?? newAgent(phone, firm);
      if (!known) firm.employees.push(user);
      remember(params.loginDevice, user, firm);
      return signedIn(user, firm);
    },
  },

  updateSoloInfo: ({ params, user, firm }) => {
    const { name, identityCard, referralCode, cityCode, areaCode, businessCode } = params;
    if (!/^\d{17}[\dXx]$/.test(identityCard)) throw new Refusal(40020, '身份证号码不正确');
    const isNamed = (one: Employee) =>
      one.loginName === referralCode || personnelOf(one, firm).referralCode === referralCode;
    // The user is left out of the search, so nobody can be their own referrer. A code that matches
    // nobody is refused before anything is saved.
    const referrer = referralCode ? firm.employees.find((one) => one !== user && isNamed(one)) : undefined;
    if (referralCode && !referrer) throw new Refusal(40021, '推荐人账号不存在');
    const gender = getIdCardInfo(identityCard).gender === 'M' ? '男' : '女';
    Object.assign(user, { name, gender, identityCard, cityCode, areaCode, businessCode });
    if (!referrer) return {};
    user.referralEmployeeId = referrer.employeeId;
    return { name: referrer.name, employeeId: referrer.employeeId };
  },
};

/** The number that the SMS code or the carrier's token proves to be one's own. */
function provenPhone(params: RegisterParams, firm: Firm): string {
  // Type 2 proves the number by SMS code, other types by the carrier's token. Either is ended only
  // once it has been accepted.
  if (params.type === 2) {
    checkSmsCode(params.phone, params.code, firm);
    firm.sms.endCode(params.phone);
    return params.phone;
  }
  const phone = firm.carrier.phoneOf(params.token);
  if (!phone) throw new Refusal(40022, '本机号码验证已失效，请重试');
  firm.carrier.endToken(params.token);
  return phone;
}

/**
 * A phone ending in 345678 gets the login name 345678 and the name 用户5678. Because `joinedAt` is
 * set, `punchesOf` invents no past punches for the account.
 */
const newAgent = (phone: string, firm: Firm): Employee => ({
  employeeId: firm.newId('EP'),
  companyId: soloCompanyId,
  departmentId: departmentId(41),
  loginName: phone.slice(-6),
  password: randomUUID(),
  name: `用户${phone.slice(-4)}`,
  gender: '男',
  job: '个人经纪人',
  phone,
  roleId: roleId('solo'),
  cityCode: '320500',
  joinedAt: Date.now(),
});
