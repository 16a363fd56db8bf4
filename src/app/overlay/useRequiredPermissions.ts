import { useCallback, useEffect, useState } from 'react';
import { request } from '@/api/request';
import { useAppActive } from '@/components/ui/screen/useAppActive';
import { repeat } from '@/platform/timer';
import { type PermissionItem, permissionItems } from './permissionItems';

const checkedEvery = 300_000;

/** What is required and granted as far as known, for the next time the gate is mounted. */
let known = permissionItems;

async function checked(): Promise<PermissionItem[]> {
  const authed: boolean[] = [];
  for (const item of permissionItems) authed.push((await item.check()).all);
  known = known.map((item, i) => ({ ...item, authed: authed[i] }));
  return known;
}

function demand(required: Partial<Record<PermissionItem['key'], boolean>>) {
  known = known.map((item) => ({ ...item, required: required[item.key] ?? item.required }));
}

/** The permissions as they stand; `missing` once a check has found that a required one isn't granted. */
export function useRequiredPermissions() {
  const [infos, setInfos] = useState<PermissionItem[]>();
  const recheck = useCallback(() => void checked().then(setInfos), []);

  useAppActive(recheck);
  useEffect(() => {
    request({
      fetchName: 'getImposeAuthItems',
      success({ contactsLimit, cameraLimit }) {
        demand({ contacts: contactsLimit !== false, camera: cameraLimit !== false });
        recheck();
      },
    });
    recheck();
    return repeat(recheck, checkedEvery);
  }, [recheck]);

  return { infos: infos ?? known, missing: Boolean(infos?.some((item) => item.required && !item.authed)), recheck };
}
