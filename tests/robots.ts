import type { Page } from '@playwright/test';
import { aiTasks } from '../sandbox/areas/call/aiTasks';
import { seats } from '../sandbox/areas/call/seats';
import { callCentre } from '../sandbox/partners/callCentre/calls';
import type { Sandbox } from '../sandbox/server';
import { home } from './steps';
import { expect } from './walk';

/** The store manager's task, which robots work off from the start. */
export const taskOf = ({ firm }: Sandbox) => {
  const found = aiTasks(firm).find(({ taskName }) => taskName === '夜间未接来电回访');
  if (!found) throw new Error('The task is gone');
  return found;
};

/** Comes back to an app in which that task was running; its calls wait to be ordered. */
export async function supervise(page: Page, sandbox: Sandbox) {
  const centre = callCentre(sandbox.firm);
  centre.dialsItself = false;
  const { taskId, createId } = taskOf(sandbox);
  const seat = seats(sandbox.firm).find((one) => one.distributeEmployeeId === createId);
  const AISeatInfo = {
    serverIp: new URL(sandbox.url).hostname,
    sipName: seat?.id,
    sipPwd: seat?.aiSeat?.agentPassword,
    agentName: seat?.aiSeat?.agentName,
    agentPwd: seat?.aiSeat?.agentPassword,
  };
  const saved = () => page.evaluate(() => localStorage.tesmora ?? '');
  await expect.poll(saved).toContain('loginInfo');
  // Beside the app, which would save its own state on the way out.
  await page.goto('/settings.js');
  await page.evaluate(
    ([taskId, seat]) => {
      const state = JSON.parse(localStorage.tesmora);
      state.commonInfo.AITaskId = taskId;
      localStorage.tesmora = JSON.stringify(state);
      sessionStorage['secret/AISeatInfo'] = seat;
    },
    [taskId, JSON.stringify(AISeatInfo)] as const,
  );
  await page.goto('/');
  await expect(home(page)).toBeVisible();
  await expect.poll(() => centre.agents.size === 1 && centre.sip.canRing(seat?.id ?? '')).toBe(true);
  return centre;
}
