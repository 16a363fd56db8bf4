import type { Locator, Page } from '@playwright/test';
import type { RouteName } from '@/components/ui/screen/route';
import { attendance } from '../sandbox/areas/attendance/punches';
import { day } from '../sandbox/durations';
import type { Firm } from '../sandbox/firm';
import { timeText } from '../sandbox/timeText';
import { control, expect, goBack, tap, type } from './walk';

interface Account {
  company?: string;
  employee?: string;
  password?: string;
}

/** Opens the app for the first time and consents to what it asks. */
export async function start(page: Page) {
  await page.goto('/');
  await tap(page, '同意');
}

export const agree = (page: Page) => tap(page, '我已阅读并同意');

/** Types an account into the sign-in form: the store manager's, unless told otherwise. */
export async function fillAccount(page: Page, account: Account = {}) {
  const { company = 'SZ_100', employee = '100201', password = '123456' } = account;
  await type(page, '请输入公司账号', company);
  await type(page, '请输入员工账号', employee);
  await type(page, '请输入密码', password);
}

/** Opens the app and fills in the sign-in form, up to the button that sends it. */
export async function prepareSignIn(page: Page, account?: Account) {
  await start(page);
  await tap(page, '账号登录');
  await agree(page);
  await fillAccount(page, account);
}

export const home = (page: Page) => page.getByRole('tab', { name: '工作台' });

export async function skipIntro(page: Page) {
  await tap(page, '跳过');
  await expect(home(page)).toBeVisible();
}

/** Signs in for the first time, to where the day's work starts. */
export async function enter(page: Page, account?: Account) {
  await prepareSignIn(page, account);
  await tap(page, '登录');
  await skipIntro(page);
}

/**
 * Gives the browser a day that doesn't end during the walk: the one on which the sandbox opened, or one before it.
 * Everybody has clocked in that day, also once it is past midnight in the sandbox: others see a reminder over the app.
 */
export async function startAtNoon(page: Page, firm: Firm, daysAgo = 0) {
  const date = timeText(firm.openedAt).slice(0, 10);
  attendance(firm).today = () => date;
  const noon = new Date(firm.openedAt).setHours(12, 0, 0, 0) - daysAgo * day;
  await page.clock.install({ time: noon });
  return noon;
}

/** Swipes a row aside until its button shows. A swipe is lost while the screen or a sheet above it still moves. */
export async function swipeTo(page: Page, row: Locator, button: string) {
  await expect(async () => {
    const { x, y } = (await row.boundingBox()) ?? { x: 0, y: 0 };
    await page.mouse.move(x + 200, y + 10);
    await page.mouse.down();
    await page.mouse.move(x, y + 10, { steps: 5 });
    await page.mouse.up();
    await expect(control(page, button)).toBeVisible({ timeout: 1500 });
  }).toPass();
}

type Routes = ReactNavigation.RootParamList;

/** Opens a screen by its route, when the way there isn't what the walk is about. */
export async function openScreen<Name extends RouteName>(
  page: Page,
  path: Name,
  ...[params]: undefined extends Routes[Name] ? [params?: Routes[Name]] : [params: Routes[Name]]
) {
  const asked: [path: string, params?: object] = [path, params];
  await page.evaluate((asked) => (globalThis as unknown as Offered).openScreen(...asked), asked);
}

/** Another screen covers an open popup, as after a tap on a notification, and the user comes back. */
export async function lookElsewhere(page: Page, meanwhile?: () => Promise<unknown>) {
  await openScreen(page, 'Privacy');
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await meanwhile?.();
  await goBack(page);
}

/** What the app offers to a page that the sandbox serves. */
export interface Offered {
  openScreen: (path: string, params?: object) => void;
}
