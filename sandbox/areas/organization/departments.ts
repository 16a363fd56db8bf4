import { platformCompanyId, soloCompanyId } from '@/api/appConfig';
import { suzhou, wuxi } from './companies';

interface Department {
  departmentId: string;
  companyId: string;
  /** "0" for the top of a company. */
  parentId: string;
  name: string;
}

export const departmentId = (number: number) => `DP1700000000000000${String(number).padStart(3, '0')}`;

const rows: [companyId: string, number: number, parent: number, name: string][] = [
  [suzhou, 1, 0, '总部'],
  [suzhou, 2, 1, '运营中心'],
  [suzhou, 3, 1, '园区大区'],
  [suzhou, 4, 3, '园区一店'],
  [suzhou, 5, 3, '园区二店'],
  [suzhou, 6, 3, '湖东旗舰店（月光码头）'],
  [suzhou, 7, 1, '姑苏大区'],
  [suzhou, 8, 7, '观前店'],
  [suzhou, 9, 7, '平江店'],
  [suzhou, 10, 1, '狮山店'],
  [wuxi, 21, 0, '无锡总部'],
  [wuxi, 22, 21, '蠡湖店'],
  [platformCompanyId, 31, 0, '平台运营中心'],
  [soloCompanyId, 41, 0, '个人经纪人'],
];

export const departments = (): Department[] =>
  rows.map(([companyId, number, parent, name]) => ({
    departmentId: departmentId(number),
    companyId,
    parentId: parent ? departmentId(parent) : '0',
    name,
  }));
