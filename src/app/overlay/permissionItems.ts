/*
 * Lists the permissions the app asks for, each with its texts and the two calls that check and
 * request it. Location brings its own pair of calls, the others get theirs from `single`, so a
 * caller can treat every entry alike. `useRequiredPermissions` starts from this list and matches
 * its check results to it by position.
 */
import { device } from '@/platform/device';
import { permissions } from '@/platform/permissions';
import { checkLocation, requestLocation } from '@/platform/permissions/locationGrants';
import type { Permission } from '@/platform/permissions/types';

interface Grants {
  /**
   * The required-permissions check goes by this one alone.
   */
  all: boolean;
  any: boolean;
}

export interface PermissionItem {
  key: 'location' | 'contacts' | 'camera' | 'microphone';
  label: string;
  tips: string;
  /** The employee can't work without it. */
  required?: boolean;
  /** Whether it was granted at the last check. */
  authed?: boolean;
  check(): Promise<Grants>;
  request(): Promise<Grants>;
}

/**
 * The platform is asked with a list of one, so `all` and `any` are the same here; an empty answer
 * counts as not granted.
 */
function single(permission: Permission): Pick<PermissionItem, 'check' | 'request'> {
  const grants = ([granted = false]: boolean[]) => ({ all: granted, any: granted });
  return {
    check: async () => grants(await permissions.check([permission])),
    request: async () => grants(await permissions.request([permission])),
  };
}

/** What the phone is asked for; the company's settings decide about contacts and pictures. */
export const permissionItems: PermissionItem[] = [
  {
    key: 'location',
    label: '定位',
    tips: '为了您更好的使用，请授权定位',
    required: true,
    check: checkLocation,
    request: requestLocation,
  },
  { key: 'contacts', label: '通讯录', tips: '新建/修改/删除联系人', ...single('contacts') },
  {
    key: 'camera',
    label: '相册',
    tips: '上传房源照片/视频',
    ...single(device.system === 'ios' ? 'photos' : 'camera'),
  },
  { key: 'microphone', label: '麦克风', tips: '录制带看录音/话术录音', ...single('microphone') },
];
