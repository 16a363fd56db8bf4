import { platformCompanyId, soloCompanyId } from '@/api/appConfig';
import { type DepartmentRecord, noParent } from '@/api/record/organization/department';
import { day } from '../../durations';
import { places } from '../../map/places';
import { timeText } from '../../timeText';
import { suzhou, wuxi } from './companies';

export interface Department extends DepartmentRecord {
  companyId: string;
  updateTime: string;
}

export const departmentId = (number: number) => `DP1700000000000000${String(number).padStart(3, '0')}`;

const sip = ['320500', '320571', '32057102'];
const gusu = ['320500', '320508', '32050801'];

/** `place` is the name of a place on the map. */
const rows: [companyId: string, number: number, parent: number, name: string, codes?: string[], place?: string][] = [
  [suzhou, 1, 0, '总部', sip, '东方之门'],
  [suzhou, 2, 1, '运营中心', sip, '东方之门'],
  [suzhou, 3, 1, '园区大区', sip, '苏州中心商场'],
  [suzhou, 4, 3, '园区一店', sip, '圆融时代广场'],
  [suzhou, 5, 3, '园区二店', ['320500', '320571', '32057105'], '斜塘老街'],
  [suzhou, 6, 3, '湖东旗舰店（月光码头）', sip, '月光码头'],
  [suzhou, 7, 1, '姑苏大区', gusu, '玄妙观'],
  [suzhou, 8, 7, '观前店', gusu, '观前街步行街'],
  [suzhou, 9, 7, '平江店', ['320500', '320508', '32050802'], '平江历史街区'],
  [suzhou, 10, 1, '狮山店', ['320500'], '龙湖狮山天街'],
  [wuxi, 21, 0, '无锡总部', ['320200']],
  [wuxi, 22, 21, '蠡湖店'],
  [platformCompanyId, 31, 0, '平台运营中心', sip, '苏州中心商场'],
  [soloCompanyId, 41, 0, '个人经纪人'],
];

export const departments = (): Department[] =>
  rows.map(([companyId, number, parent, name, codes = [], place]) => {
    const [cityCode, areaCode, businessCode]: (string | undefined)[] = codes;
    const { district, address, longitude, latitude } = places.find((one) => one.name === place) ?? {};
    return {
      id: departmentId(number).replace('DP', 'BM'),
      departmentId: departmentId(number),
      companyId,
      parentId: parent ? departmentId(parent) : noParent,
      name,
      telephone: place && `6621${8000 + number}`,
      callDeduction: number !== 10,
      cityCode,
      areaCode,
      businessCode,
      address: address && `苏州市${district}${address}`,
      longitude,
      latitude,
      updateTime: timeText(Date.now() - (100 + number) * day),
    };
  });
