/*
 * Serves an employee's own numbers, referral code and balances, and imports leads for the
 * platform's own company. The two setters write to the object that personnelOf returns, from which
 * getMyInfo reads the same fields.
 */
import { platformCompanyId } from '@/api/appConfig';
import { type Operations, Refusal } from '../../backend/operation';
import { sheetRows } from '../../sheetRows';
import { personnelOf } from '../organization/employeeOperations';
import { accountOf, balanceOf } from '../resource/coins';
import { addLead } from '../resource/leads';

/**
 * Any failure to parse ends in the same refusal as a missing file.
 */
function readSheet(file: Buffer): string[][] {
  try {
    return sheetRows(file);
  } catch {
    throw new Refusal(40010, '请上传资源表格');
  }
}

/** What the home tab 我的 shows and changes. */
export const myOperations: Operations = {
  getMyInfo: ({ user, firm }) => {
    const { callPhone, referralCode } = personnelOf(user, firm);
    const { companyBalance, leadsLeft } = accountOf(user.companyId, firm);
    const payAccountBalanceDTO = { ...balanceOf(user, firm), companyBalance };
    return { callPhone, referralCode, payAccountBalanceDTO, totalRemainingNum: leadsLeft };
  },
  setCallPhone: ({ params: { phone }, user, firm }) => {
    const kept = personnelOf(user, firm);
    // Splitting at "|" makes a whole number match, not a part of one.
    if (!kept.workMobile.split('|').includes(phone)) throw new Refusal(40040, '该号码不是您的工作号码');
    kept.callPhone = phone;
  },
  // A code that exists is kept; a phone ending in 45678 gives T45678.
  generateRecommendCode: ({ user, firm }) => {
    // No longer than the field in which newcomers type it.
    personnelOf(user, firm).referralCode ??= `T${user.phone.slice(-5)}`;
  },
  importResources: async ({ params, user, firm }) => {
    if (user.companyId !== platformCompanyId) throw new Refusal(40300, '您没有此功能的权限');
    const { file } = params as { file?: unknown };
    if (!(file instanceof File)) throw new Refusal(40010, '请上传资源表格');
    // The first row is the header: a sheet of four rows imports three leads.
    const [, ...rows] = readSheet(Buffer.from(await file.arrayBuffer()));
    for (const [name = ''] of rows) addLead(name, firm);
    return `成功导入${rows.length}条资源`;
  },
};
