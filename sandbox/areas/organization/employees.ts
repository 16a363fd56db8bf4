import { platformCompanyId, soloCompanyId } from '@/api/appConfig';
import { colleagues } from './colleagues';
import { suzhou, wuxi } from './companies';
import { departmentId } from './departments';
import { roleId } from './role/roles';

export interface Employee {
  employeeId: string;
  companyId: string;
  departmentId: string;
  /** What the employee types to sign in; "admin" is the company's administrator. */
  loginName: string;
  password: string;
  name: string;
  gender: '男' | '女';
  job: string;
  phone: string;
  photo?: string;
  /** Missing when unbound: the employee may do nothing then. */
  roleId?: string;
  /** Set once the account is bound to WeChat. */
  unionId?: string;
  /** When an employee was added to the running sandbox. Such employees have no history. */
  joinedAt?: number;
  /** May no longer sign in. */
  locked?: true;
  /** Only for single agents: set once the registration is complete. */
  identityCard?: string;
  referralEmployeeId?: string;
  cityCode?: string;
  areaCode?: string;
  businessCode?: string;
}

/** Everybody's, so that it is quickly typed. */
export const password = '123456';

export const employeeId = (number: number) => `EP1700000000000000${String(number).padStart(3, '0')}`;

export type EmployeeRow = [
  companyId: string,
  department: number,
  loginName: string,
  name: string,
  gender: Employee['gender'],
  job: string,
  /** The last three digits of the phone number. */
  phone: string,
  more?: Partial<Employee>,
];

const rows: EmployeeRow[] = [
  [suzhou, 1, 'admin', '周明远', '男', '总经理', '001', { roleId: roleId('admin'), unionId: 'wx-zhou' }],
  [suzhou, 4, '100201', '林晓雯', '女', '店长', '002', { roleId: roleId('manager'), unionId: 'wx-lin' }],
  [suzhou, 4, '100202', '陈浩', '男', '经纪人', '003', { unionId: 'wx-chen' }],
  [suzhou, 4, '100203', '王雪', '女', '见习经纪人', '004', { roleId: roleId('trainee') }],
  [suzhou, 5, '100204', '徐嘉宁', '男', '区域经理', '005', { roleId: roleId('manager'), unionId: 'wx-xu' }],
  [suzhou, 5, '100205', '赵磊', '男', '经纪人', '006', { photo: '' }],
  [suzhou, 6, '100206', '孙怡', '女', '店长', '007', { roleId: roleId('manager') }],
  [suzhou, 6, '100207', '阿依古丽·买买提', '女', '高级置业顾问', '008'],
  [suzhou, 8, '100208', '钱立', '男', '店长', '009', { roleId: roleId('manager') }],
  [suzhou, 8, '100209', '吴佳琪', '女', '经纪人', '010', { photo: '' }],
  [suzhou, 9, '100210', '郑凯', '男', '经纪人', '011', { locked: true }],
  [suzhou, 10, '100211', '冯雨桐', '女', '经纪人', '012'],
  [suzhou, 2, '100212', '沈国华', '男', '财务', '013', { roleId: roleId('accountant'), unionId: 'wx-shen' }],
  [suzhou, 2, '100213', '何静', '女', '人事', '014', { roleId: roleId('observer'), unionId: 'wx-he' }],
  // The same person again, in the Wuxi branch.
  [wuxi, 22, '100204', '徐嘉宁', '男', '店长', '005', { roleId: roleId('wuxiManager'), unionId: 'wx-xu' }],
  [
    platformCompanyId,
    31,
    'admin',
    '平台管理员',
    '男',
    '管理员',
    '020',
    { roleId: roleId('platformAdmin'), unionId: 'wx-platform' },
  ],
  [
    platformCompanyId,
    31,
    '100001',
    '审核演示',
    '女',
    '审核演示',
    '021',
    { roleId: roleId('reviewer'), unionId: 'wx-review' },
  ],
  [
    soloCompanyId,
    41,
    '600001',
    '顾安然',
    '女',
    '个人经纪人',
    '030',
    { roleId: roleId('solo'), unionId: 'wx-gu', identityCard: '320501199203042468' },
  ],
];

export const employees = (): Employee[] =>
  [...rows, ...colleagues].map(([companyId, department, loginName, name, gender, job, phone, more], i) => ({
    employeeId: employeeId(i + 1),
    companyId,
    departmentId: departmentId(department),
    loginName,
    password,
    name,
    gender,
    job,
    phone: `13862100${phone}`,
    photo: `oss://avatar/${phone}-${gender === '女' ? 'woman' : 'man'}.webp`,
    roleId: roleId('agent'),
    cityCode: companyId === wuxi ? '320200' : '320500',
    ...more,
  }));
