/*
 * Describes four companies: two branches of one agency that share an account, the platform and the
 * edition for individuals. The list is a function, so each call builds new objects and a change to
 * one result does not show in another.
 */
import { platformCompanyId, soloCompanyId } from '@/api/appConfig';

interface Company {
  companyId: string;
  /** What staff type to sign in; the branches of one group share it. */
  account: string;
  name: string;
  alias: string;
  cityCode: string;
}

export const suzhou = 'AC732685944074797056101';
export const wuxi = 'AC732685944074797056102';

export const companies = (): Company[] => [
  {
    companyId: suzhou,
    account: 'SZ_100',
    name: '苏州栖岸房产经纪有限公司',
    alias: '栖岸房产',
    cityCode: '320500',
  },
  {
    companyId: wuxi,
    account: 'SZ_100',
    name: '无锡栖岸房产经纪有限公司',
    alias: '栖岸房产·无锡',
    cityCode: '320200',
  },
  {
    companyId: platformCompanyId,
    account: platformCompanyId,
    name: 'Tesmora平台运营中心',
    alias: 'Tesmora',
    cityCode: '320500',
  },
  { companyId: soloCompanyId, account: soloCompanyId, name: '个人版', alias: '个人版', cityCode: '320500' },
];
