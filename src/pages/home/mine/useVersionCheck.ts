/*
 * Runs one update check from question to switch and tells the user the outcome in toasts. check
 * sets the flag and starts run, which asks for the state of this version and, after consent,
 * passes the found update to update. Both catch their own request errors, so a failure ends in a
 * message.
 */
import { useState } from 'react';
import { Toast } from '@/api/toast';
import { updateAppKeys } from '@/api/updateAppKeys';
import { device } from '@/platform/device';
import { openLink } from '@/platform/links';
import { updates } from '@/platform/updates';
import type { UpdateCheck } from '@/platform/updates/types';
import { useConfirm } from '@/store/useConfirm';

/**
 * Anything that isn't an Error, or an Error with an empty message, gives 未知.
 */
const reasonOf = (error: unknown) => (error instanceof Error && error.message) || '未知';

const question = { title: '版本更新', message: '检测到有新的版本，是否立即更新？', okText: '立即更新' };

/** Looks for newer code when the user asks, and switches to it once they agree. */
export function useVersionCheck() {
  const confirm = useConfirm();
  const [checking, setChecking] = useState(false);

  const update = async (found: UpdateCheck['update']) => {
    try {
      const id = await updates.download(found);
      // Without an id there is nothing to switch to, so this counts as a failure although nothing
      // was thrown.
      if (!id) return Toast.show('更新失败：未知');
      Toast.show('更新成功');
      // Leaves the success toast 200 ms before the running code is replaced.
      setTimeout(() => updates.switchNow(id), 200);
    } catch (error) {
      Toast.show(`更新失败：${reasonOf(error)}`);
    }
  };

  const run = async () => {
    let answer: UpdateCheck;
    try {
      answer = await updates.check(updateAppKeys[device.system].appKey);
    } catch (error) {
      return Toast.show(`更新检查失败：${reasonOf(error)}`);
    }
    const { expired, downloadUrl, upToDate, update: found } = answer;
    // Expired goes first: such a version is sent to the download link, whatever upToDate says.
    if (expired) {
      if (!downloadUrl || !(await openLink(downloadUrl))) Toast.show('更新失败：未知');
    } else if (upToDate) Toast.show('您的应用版本已是最新');
    else if (await confirm(question)) await update(found);
  };

  return {
    checking,
    check() {
      // Stays set through the question and the download too, since run awaits both.
      setChecking(true);
      void run().finally(() => setChecking(false));
    },
  };
}
