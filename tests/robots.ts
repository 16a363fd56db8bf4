import type { Page } from '@playwright/test';
import { aiTasks } from '../sandbox/areas/call/aiTasks';
import { seats } from '../sandbox/areas/call/seats';
import { callCentre } from '../sandbox/partners/callCentre/calls';
import type { Sandbox } from '../sandbox/server';
import { control, expect, shown, tap } from './walk';

/** The store manager's task, which is running from the start. */
export const taskOf = ({ firm }: Sandbox) => {
  const found = aiTasks(firm).find(({ taskName }) => taskName === '夜间未接来电回访');
  if (!found) throw new Error('The task is gone');
  return found;
};

/** Starts that task from the list of tasks. Its robots call only when the walk calls `dial`. */
export async function supervise(page: Page, sandbox: Sandbox) {
  const centre = callCentre(sandbox.firm);
  centre.dialsItself = false;
  const { taskName, createId } = taskOf(sandbox);
  const seat = seats(sandbox.firm).find((one) => one.distributeEmployeeId === createId);
  await tap(page, '智慧AI');
  await control(page, taskName).locator('xpath=../..').getByText('立即拨打').click();
  await expect(shown(page, '任务启动成功')).toBeVisible();
  await expect.poll(() => centre.agents.size === 1 && centre.sip.canRing(seat?.id ?? '')).toBe(true);
  return centre;
}
