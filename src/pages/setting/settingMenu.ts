import { menuConfig } from '@/api/appConfig';
import type { Navigation } from '@/components/ui/screen/route';

interface Viewer {
  isPlatform: boolean;
  /** This build is for the stores' review. */
  isApproval: boolean;
  isAllowed(menuId: string): boolean;
}

export interface SettingRow {
  label: string;
  /** Missing as long as nothing is built behind the row. */
  open?(navigation: Pick<Navigation, 'push'>): void;
  /** Only for holders of this menu right. */
  menuId?: string;
  platformOnly?: true;
  /** Many taps on this row show the developers' panel. */
  unlocks?: true;
}

const settingMenuRows: readonly (readonly SettingRow[])[] = [
  [{ label: '账号与安全', open: ({ push }) => push('AccountAndSafe') }],
  [
    { label: '快捷跟进', open: ({ push }) => push('QuickFollow') },
    { label: '推送设置', open: ({ push }) => push('PushConfig'), platformOnly: true },
    { label: '通讯录黑名单', platformOnly: true },
  ],
  [
    { label: '价格筛选设置', platformOnly: true },
    { label: 'KV字典', open: ({ push }) => push('KvConfig'), menuId: menuConfig.kv, platformOnly: true },
    { label: '区域地铁配置', platformOnly: true },
    {
      label: '百科资讯及招聘分类配置',
      open: ({ push }) => push('OtherKvConfig'),
      menuId: menuConfig.otherKv,
      platformOnly: true,
    },
  ],
  [{ label: '版本更新公告配置', platformOnly: true, unlocks: true }],
];

/** What this user can set, a card for each subject. */
export const settingMenu = ({ isPlatform, isApproval, isAllowed }: Viewer) =>
  settingMenuRows
    .map((rows) =>
      rows.filter(
        ({ platformOnly, menuId, open, unlocks }) =>
          (!platformOnly || isPlatform) && (!menuId || isAllowed(menuId)) && (!isApproval || open || unlocks),
      ),
    )
    .filter((rows) => rows.length > 0);
