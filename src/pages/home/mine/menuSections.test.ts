/*
 * Checks which sections and entries menuSections leaves for different viewers. Each case spreads a
 * few changed flags over one base viewer, so a row shows just what differs from an ordinary agent.
 * Titles and labels are compared in order, so moving or renaming an entry can break a case.
 */
import { menuConfig } from '@/api/appConfig';
import type { Navigation } from '@/components/ui/screen/route';
import { menuSections } from './menuSections';

/**
 * Holds no menu right, so entries with a menuId stay hidden until a case replaces isAllowed.
 */
const agent = { companyId: 'AC1', isApproval: false, pushToAndroid: false, isAllowed: () => false };
const everything = () => true;

const titlesOf = (viewer: Partial<Parameters<typeof menuSections>[0]>) =>
  menuSections({ ...agent, ...viewer }, () => {}).map(({ title }) => title);
const teamOf = (viewer: Partial<Parameters<typeof menuSections>[0]>) =>
  menuSections({ ...agent, ...viewer }, () => {})
    .find(({ title }) => title === '团队管理')
    ?.entries.map(({ label }) => label);

// In the last row 坐席管理 alone keeps 通讯管理 on the list: it needs no right and has an open.
test.each([
  ['an agent', {}, ['通讯管理', '团队管理', '系统管理', '联系我们']],
  ['a single agent', { isSolo: true }, ['联系我们']],
  ['the administrator of single agents', { isSolo: true, isAdmin: true }, ['团队管理', '联系我们']],
  ['the platform', { isPlatform: true }, ['通讯管理', '团队管理', '系统管理', '联系我们', '平台专属']],
  ['the platform, from a store', { isPlatform: true, pushToAndroid: true }, ['通讯管理', '团队管理', '联系我们']],
  ['a reviewer without rights', { isApproval: true, pushToAndroid: true }, ['通讯管理']],
])('%s sees these sections', (_, viewer, titles) => expect(titlesOf(viewer)).toEqual(titles));

test('the team can be managed as far as the rights go', () => {
  expect(teamOf({})).toEqual(['操作分析']);
  expect(teamOf({ isPlatform: true })).toEqual(['操作分析', '报错日志']);
  // 操作分析 drops out here because it has no open, which an entry needs in the approval build.
  expect(teamOf({ isAllowed: (id) => id === menuConfig.role, isApproval: true })).toEqual(['角色权限']);
  expect(teamOf({ isAllowed: everything })).toEqual(['公司', '部门', '人员', '角色权限', '登录授权', '操作分析']);
});

test('only who takes in new companies sees the others', () => {
  // Presses 公司 with a navigation whose push merely records, and gives back the arguments of each
  // push.
  const opened = (isAllowed: (menuId: string) => boolean) => {
    const push = jest.fn();
    menuSections({ ...agent, isAllowed }, () => {})
      .flatMap(({ entries }) => entries)
      .find(({ label }) => label === '公司')
      ?.open?.({ push } as unknown as Navigation);
    return push.mock.calls;
  };
  expect(opened(everything)).toEqual([['CompanyList']]);
  expect(opened((id) => id === menuConfig.companyDetail)).toEqual([['CompanyDetail', { id: 'AC1' }]]);
});
