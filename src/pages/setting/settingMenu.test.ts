/*
 * Checks which rows of the settings menu a viewer gets, as labels grouped by card; cards left
 * without rows must be gone.
 */
import { menuConfig } from '@/api/appConfig';
import { settingMenu } from './settingMenu';

/**
 * Gets just the rows that ask for neither platform staff nor a menu right.
 */
const nobody = { isPlatform: false, isApproval: false, isAllowed: () => false };

test.each([
  ['an agent', nobody, [['账号与安全'], ['快捷跟进']]],
  [
    'platform staff who keep dictionaries, in a review',
    { isPlatform: true, isApproval: true, isAllowed: (menuId: string) => menuId === menuConfig.kv },
    [['账号与安全'], ['快捷跟进', '推送设置'], ['KV字典'], ['版本更新公告配置']],
  ],
])('%s', (_, viewer, labels) => {
  expect(settingMenu(viewer).map((rows) => rows.map(({ label }) => label))).toEqual(labels);
});
