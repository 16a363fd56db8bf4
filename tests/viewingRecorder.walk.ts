/*
 * Follows sound recordings of viewings from the microphone through the browser's database to the
 * backend, across lost connections, a reload and a change of user. The walks read both ends: what
 * the browser has stored, and which recordings the sandbox's viewings hold. Each starts a viewing
 * through the same helper, which returns only once some sound is stored, so that whatever is cut
 * off afterwards has something to lose.
 */
import type { Page } from '@playwright/test';
import type { RecordingEntry } from '@/api/record/viewing/takeLook';
import { viewings } from '../sandbox/areas/viewing/viewings';
import type { Sandbox } from '../sandbox/server';
import { addCustomer, openCustomer } from './customers';
import { enter, fillAccount, home, openScreen } from './steps';
import { callsOf, control, expect, goBack, labelled, shown, tap, test } from './walk';

const customer = '沈知秋';

/**
 * The recordings are JSON text inside each viewing, and a viewing without any counts as an empty
 * list. Only three fields are kept, so that whole lists can be compared without regard to the
 * rest.
 */
const recordingsOf = ({ firm }: Sandbox) =>
  viewings(firm).flatMap(({ lookId, lookRecording }) =>
    (JSON.parse(lookRecording ?? '[]') as RecordingEntry[]).map(({ src, employeeId }) => ({ lookId, src, employeeId })),
  );

/** How many recordings the browser has stored sound of, which takes a while on a busy machine. */
const heard = (page: Page) =>
  page.evaluate(async () => {
    // To open a database that isn't there would make an empty one.
    if (!(await indexedDB.databases()).length) return 0;
    // IndexedDB reports through events, so the walk over its entries is wrapped in a promise that
    // resolves when the cursor has run out.
    return new Promise<number>((resolve) => {
      const opening = indexedDB.open('tesmora-files');
      opening.onsuccess = () => {
        const names = new Set<string>();
        const reading = opening.result.transaction('parts').objectStore('parts').openCursor();
        reading.onsuccess = () => {
          const part = reading.result;
          if (!part) return resolve(names.size);
          // The key pairs a recording's name with a number, and the set counts each name once:
          // parts a/0, a/1 and b/0 make two recordings. Parts without content don't count.
          const [name] = part.key as [string, number];
          if (part.value.size) names.add(name);
          part.continue();
        };
      };
    });
  });

async function startViewing(page: Page) {
  await tap(page, '录带看');
  await tap(page, '选楼盘');
  await tap(page, '运河公寓');
  await tap(page, '确定');
  // The double click stands for an impatient user; the first walk later expects a single
  // createTakeLook call all the same.
  await control(page, '发起带看并录音').dblclick();
  await expect(shown(page, '带看录音中')).toBeVisible();
  await expect.poll(() => heard(page)).toBe(1);
}

const signOut = async (page: Page) => {
  await tap(page, '我的');
  await tap(page, '退出登录');
  await tap(page, '退出');
};

async function signIn(page: Page, employee?: string) {
  await tap(page, '账号登录');
  await fillAccount(page, { employee });
  await tap(page, '登录');
  await tap(page, '跳过');
  await expect(home(page)).toBeVisible();
}

test('a viewing is recorded from its start, and reaches its page once whatever the line does', async ({
  page,
  context,
  sandbox,
}) => {
  const before = recordingsOf(sandbox).length;
  addCustomer(sandbox.firm, customer);
  await enter(page);
  await openCustomer(page, customer);
  await startViewing(page);
  await expect.poll(() => callsOf(sandbox, 'createTakeLook')).toHaveLength(1);
  await expect(shown(page, '带看详情')).toBeVisible();

  await tap(page, '暂停');
  await expect(shown(page, '录音已暂停')).toBeVisible();
  await tap(page, '继续');
  await goBack(page);
  await expect(shown(page, '带看录音中')).toBeVisible();
  await tap(page, '点击进入详情');
  await expect(shown(page, '带看详情')).toBeVisible();

  // The recording ends without a connection, so it has to wait in the browser until the line is
  // back.
  await context.setOffline(true);
  await tap(page, '结束');
  await expect(shown(page, '点击进入详情')).toBeHidden();

  // The backend hears of it, but its answer is lost.
  sandbox.order('takeLookUploadRecord', { lost: true });
  await context.setOffline(false);
  await expect.poll(() => callsOf(sandbox, 'takeLookUploadRecord').length).toBe(1);
  // Losing the line and getting it back gives the app an occasion to try again. It must find that
  // the recording has arrived, so the call count stays at one.
  await context.setOffline(true);
  await context.setOffline(false);
  await expect(labelled(page, '播放录音')).toBeVisible();
  await labelled(page, '播放录音').click();
  await expect(labelled(page, '暂停录音')).toBeVisible();
  expect(recordingsOf(sandbox)).toHaveLength(before + 1);
  await expect.poll(() => callsOf(sandbox, 'takeLookUploadRecord')).toHaveLength(1);
});

test('a closed app and the next sign-in end a recording, which waits for whoever made it', async ({
  page,
  sandbox,
}) => {
  const before = recordingsOf(sandbox);
  addCustomer(sandbox.firm, customer);
  await enter(page);
  await openCustomer(page, customer);
  await startViewing(page);
  // Relies on the sandbox listing the newest viewing first. It is taken now, so that the
  // recordings can be matched to it at the end.
  const [viewing] = viewings(sandbox.firm);
  // The first request for an upload signature is refused, which holds back the recording that the
  // reload cuts off.
  sandbox.order('getUploadSign', { code: 50001, message: '系统繁忙' });
  await page.reload();
  await expect(shown(page, '带看录音中')).toBeVisible();
  // The reload ends the first recording and a second begins under a new name, so the browser now
  // holds sound of two.
  await expect.poll(() => heard(page)).toBe(2);
  await signOut(page);
  await expect(control(page, '账号登录')).toBeVisible();
  await expect(shown(page, '带看录音中')).toBeVisible();

  await signIn(page, '100202');
  await expect(shown(page, '点击进入详情')).toBeHidden();
  // With a colleague signed in, nothing may be delivered, or the recordings would pass for the
  // colleague's.
  expect(recordingsOf(sandbox)).toEqual(before);
  await signOut(page);
  await signIn(page);
  await expect.poll(() => recordingsOf(sandbox).length).toBe(before.length + 2);
  const made = recordingsOf(sandbox).filter(({ lookId }) => lookId === viewing?.lookId);
  // Both recordings must bear the id of the employee who made the viewing, and their different
  // sources show that neither was delivered twice.
  expect(made.map(({ employeeId }) => employeeId)).toEqual([viewing?.employeeId, viewing?.employeeId]);
  expect(new Set(made.map(({ src }) => src)).size).toBe(2);
  if (viewing) await openScreen(page, 'TakeDetail', { id: viewing.lookId });
  await expect(labelled(page, '播放录音')).toBeVisible();
});
