/**
 * Requests really travel here, which needs the plain environment.
 * @jest-environment node
 * @jest-environment-options {"customExportConditions": ["node", "require", "default"]}
 */
import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { AxiosError } from 'axios';
import { client } from './client';
import { onExpired, type RequestOptions, request } from './request';
import { session } from './session';
import { Toast } from './toast';

/**
 * What the test server does with one request; `text` is the complete body, already read from the
 * stream.
 */
type Answer = (request: IncomingMessage & { text: string }, response: ServerResponse) => void;
const json =
  (body: unknown, status = 200): Answer =>
  (_, response) =>
    response.writeHead(status, { 'content-type': 'application/json' }).end(JSON.stringify(body));

/**
 * Each test sets this before its call. The server looks it up for every request, so a forgotten
 * assignment would replay the answer of the test before.
 */
let answer: Answer;
const server = createServer(async (request, response) => {
  let text = '';
  for await (const part of request) text += part;
  answer(Object.assign(request, { text }), response);
});
const toasts: string[] = [];

// Port 0 lets the system pick a free port, which is known only once the server listens. Without
// `baseUrl` the requests would go to the address in `urlConfig`.
beforeAll(async () => {
  await new Promise<void>((resolve) => server.listen(0, resolve));
  session.baseUrl = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
  Toast.host((message) => toasts.push(message));
});
afterAll(() => server.close());
beforeEach(() => {
  toasts.length = 0;
  jest.spyOn(console, 'log').mockImplementation();
  jest.spyOn(console, 'error').mockImplementation();
});

/** Everything that came back, in its order. */
function call(options: Partial<RequestOptions> = {}) {
  const heard: unknown[] = [];
  return new Promise<unknown[]>((resolve) =>
    request({
      fetchName: 'checkWhite',
      success: (data) => heard.push(['success', data]),
      fail: (body) => heard.push(['fail', body.message]),
      ...options,
      // Stands after the spread so that no test can replace it: it alone settles the promise. A
      // cancelled call never reaches `final` and would stay pending.
      final: (ok) => resolve([...heard, ['final', ok]]),
    } as RequestOptions),
  );
}

// `success` counts by its number: 1 and '1' pass, while 'true' becomes NaN and fails. `??` keeps
// false as a payload and turns a missing one into []. Code 40005 in a reply with status 200 is an
// ordinary failure, since only the `catch` branch of `send` looks for it.
test.each<[string, Answer, unknown[]]>([
  [
    'a record',
    json({ success: true, data: { id: 1, name: null } }),
    [
      ['success', { id: 1 }],
      ['final', true],
    ],
  ],
  [
    'false as the payload',
    json({ success: 1, data: false }),
    [
      ['success', false],
      ['final', true],
    ],
  ],
  [
    'no payload',
    json({ success: '1' }),
    [
      ['success', []],
      ['final', true],
    ],
  ],
  [
    'a refusal',
    json({ success: false, code: 7, message: '余额不足' }),
    [
      ['fail', '7:余额不足'],
      ['final', false],
    ],
  ],
  [
    'a text that is no number',
    json({ success: 'true' }),
    [
      ['fail', '网络异常，请稍后重试'],
      ['final', false],
    ],
  ],
  [
    'an expired sign-in in a plain reply',
    json({ code: 40005 }),
    [
      ['fail', '40005:操作失败，请稍后重试'],
      ['final', false],
    ],
  ],
  [
    'an error status',
    json({ code: 500, message: '出错' }, 500),
    [
      ['fail', '500:出错'],
      ['final', false],
    ],
  ],
  [
    'rubbish',
    (_, response) => response.end('<html>'),
    [
      ['fail', '网络异常，请稍后重试'],
      ['final', false],
    ],
  ],
  [
    'nothing',
    (_, response) => response.destroy(),
    [
      ['fail', '网络异常，请稍后重试'],
      ['final', false],
    ],
  ],
])('answers %s', async (_, given, expected) => {
  answer = given;
  expect(await call()).toEqual(expected);
  // These calls pass `fail`, which takes the place of the toast.
  expect(toasts).toEqual([]);
});

test.each([
  ['none', '没有网络，请检查网络后重试'],
  // The phone was late to tell, and the request may have arrived.
  ['wifi', '网络异常，请稍后重试'],
])('only without a network, also by the end (%s), the user reads that nothing was sent', async (byThen, message) => {
  answer = (_, response) => {
    // Changes the network while the request is under way: `send` noted 'none' at the start and
    // compares again once the connection breaks.
    session.netType = byThen;
    response.destroy();
  };
  session.netType = 'none';
  const heard = await call();
  session.netType = '';
  expect(heard[0]).toEqual(['fail', message]);
});

// Each row gives the options, the error of the first attempt, the time that passed and the
// callback heard first. A `cancelFlag` counts as `isRead`. A timeout after 30 s is final, one
// after 300 s is not.
test.each([
  [{ isRead: true }, AxiosError.ERR_NETWORK, 0, 'success'],
  [{ cancelFlag: {} }, AxiosError.ERR_NETWORK, 0, 'success'],
  [{}, AxiosError.ERR_NETWORK, 0, 'fail'],
  [{ isRead: true }, AxiosError.ECONNABORTED, 30_000, 'fail'],
  // The phone had halted the app.
  [{ isRead: true }, AxiosError.ECONNABORTED, 300_000, 'success'],
  [{ isRead: true }, AxiosError.ERR_NETWORK, 300_000, 'success'],
])('what only reads (%j) is asked once more after %s in %i ms: %s', async (options, code, passed, heard) => {
  answer = json({ success: true });
  const now = jest.spyOn(Date, 'now');
  // So phones tell it, not Node.
  const sent = jest.spyOn(client, 'request').mockImplementationOnce(async () => {
    // The inner `Date.now()` still reads the real clock; from here on time stands still at that
    // moment plus `passed`. Only the first attempt is faked, so a second one reaches the server.
    now.mockReturnValue(Date.now() + passed);
    throw new AxiosError('Network Error', code);
  });
  expect((await call(options))[0]).toContain(heard);
  sent.mockRestore();
  now.mockRestore();
});

test('an empty row of a ranking keeps its place', async () => {
  // Nulls are stripped from answers, so the empty row must become {} first, or '3' would move up
  // to second place. Inside a row the null field still goes.
  answer = json({ success: true, data: [{ id: '1' }, null, { id: '3', name: null }] });
  expect((await call({ fetchName: 'popularHouse' }))[0]).toEqual(['success', [{ id: '1' }, {}, { id: '3' }]]);
});

test('an operation that answers a list never answers anything else', async () => {
  // {} isn't an array, so an operation marked `isList` hands over [] and its caller can loop
  // without a check.
  answer = json({ success: true, data: {} });
  expect(await call({ fetchName: 'getSHContacts' })).toEqual([
    ['success', []],
    ['final', true],
  ]);
});

test('without a failure callback a toast tells', async () => {
  answer = json({ success: 0, code: 9 });
  // Spread over the defaults of `call`, the undefined removes its `fail`.
  await call({ fail: undefined });
  expect(toasts).toEqual(['9:操作失败，请稍后重试']);
});

test('an expired sign-in signs out once the toast has been read', async () => {
  const signOut = jest.fn();
  onExpired(signOut);
  answer = json({ code: 40005 }, 401);
  // Status 401 makes axios reject, which leads to the `catch` branch: neither `success` nor `fail`
  // runs, only `final`.
  expect(await call()).toEqual([['final', false]]);
  expect(toasts).toEqual(['您的登录已失效，请重新登录']);
  expect(signOut).not.toHaveBeenCalled();
  // Longer than the 100 ms that `expire` waits before signing out.
  await new Promise((resolve) => setTimeout(resolve, 150));
  expect(signOut).toHaveBeenCalledTimes(1);

  // `send` notes the token before its first await, so this request still belongs to the old one
  // when the next line changes it. The 40005 that comes back then signs nobody out.
  const late = call();
  session.token = 'of the next user';
  await late;
  await new Promise((resolve) => setTimeout(resolve, 150));
  expect(signOut).toHaveBeenCalledTimes(1);
  session.token = '';
});

test('a fault in a callback is no failure of the call', async () => {
  answer = json({ success: true });
  const fail = jest.fn();
  const raise = () => {
    throw new Error('a fault in a screen');
  };
  // `ok` is set before `success` runs and `guarded` catches the throw, so `final` still hears
  // true.
  expect(await call({ success: raise, fail })).toEqual([['final', true]]);
  expect(fail).not.toHaveBeenCalled();
  expect(toasts).toEqual([]);
});

test('of calls that share a flag only the newest answers', async () => {
  const cancelFlag = {};
  const heard: string[] = [];
  // The delay keeps the first call open while the second starts and cancels it.
  answer = (_, response) => setTimeout(() => json({ success: true })(_, response), 50);
  request({ fetchName: 'checkWhite', cancelFlag, final: () => heard.push('first') });
  await call({ cancelFlag });
  expect(heard).toEqual([]);
});

test('a query lists orders by index and repeats the key of a list', async () => {
  let url = '';
  answer = (asked, response) => {
    url = asked.url ?? '';
    json({ success: true })(asked, response);
  };
  const params = { orders: [{ asc: false, column: 'id' }], pid: ['a b', '二'], none: undefined };
  await call({ fetchName: 'fetchKvChildren', params });
  // `pid` comes once per element, `orders` moves to the end and the undefined `none` is left out.
  // The space must have travelled as %20, since decodeURIComponent leaves a plus sign alone.
  expect(decodeURIComponent(url)).toBe('/api/kv_dict/listByPid?pid=a b&pid=二&orders[0].asc=false&orders[0].column=id');
  expect(params.orders).toHaveLength(1);
});

test('a platform sign-in without a position gets the fallback, any other stays as it is', async () => {
  const sent: { loginDevice: { longitude: unknown } }[] = [];
  answer = (asked, response) => {
    sent.push(JSON.parse(asked.text));
    json({ success: true })(asked, response);
  };
  for (const [companyId, longitude] of [
    ['SZ_000', ''],
    ['SZ_000', 120],
    ['SZ_100', ''],
  ])
    await call({ fetchName: 'login', params: { companyId, loginDevice: { longitude } } } as never);
  // '' counts as 0 and is replaced by 118.5 from `fallbackPosition`; 120 is a position and stays;
  // 'SZ_100' isn't the platform, so its '' goes out unchanged.
  expect(sent.map(({ loginDevice }) => loginDevice.longitude)).toEqual([118.5, 120, '']);
});

test('the log hides secrets at any depth', async () => {
  // `base` holds JSON as text, so masking has to look inside strings too.
  const data = { token: 'T0P', list: [{ identityCard: '3205' }], base: '{"certificateNo":"3206"}', cityCode: '320500' };
  answer = json({ success: true, data });
  const params = { code: '4711', loginDevice: { brand: 'X' }, password: 'geheim', seat: { sipPwd: '0815' } };
  await call({ fetchName: 'login', params, showLog: true } as never);
  const log = JSON.stringify(jest.mocked(console.log).mock.calls);
  // 3205 is searched with its quotes, because the city code 320500 contains the same digits.
  for (const secret of ['T0P', '4711', 'geheim', '0815', '"3205"', '3206']) expect(log).not.toContain(secret);
  // Also proves that the call was logged at all.
  expect(log).toContain('320500');
});
