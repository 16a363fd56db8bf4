import { type AxiosRequestConfig, isAxiosError, isCancel } from 'axios';
import { fallbackPosition, platformCompanyId, urlConfig } from './appConfig';
import { ask } from './ask';
import { enrich } from './enrich';
import { failureText, notSent } from './failureText';
import { masked } from './masked';
import type { LoginParams } from './record/app/signIn';
import type { Names } from './record/names';
import { session } from './session';
import type { Endpoint } from './table/endpoint';
import { type DataOf, type FetchName, operations, type ParamsOf } from './table/operations';
import { Toast } from './toast';
import { withoutNulls } from './value/withoutNulls';

/** The body of every reply of the backend. */
export interface ApiResponse {
  success?: unknown;
  data?: unknown;
  translate?: Names;
  code?: number;
  message?: string;
}

/** Shared by several requests of which only the newest counts: each cancels the one before. */
export interface CancelFlag {
  cancel?: () => void;
}

export interface RequestOptions<Name extends FetchName = FetchName> {
  fetchName: Name;
  params?: ParamsOf<Name> | FormData;
  success?(data: DataOf<Name>, names: Names): void;
  /** Called after any failure but a cancellation or an expired sign-in; without it a toast shows the message. */
  fail?(body: ApiResponse & { message: string }): void;
  /** Called last, for every call that was sent and not cancelled. */
  final?(ok: boolean): void;
  /** Menu id of the calling feature, sent encrypted. */
  menuId?: string;
  /** In place of the signed-in user's `Authorization`. */
  token?: string;
  headers?: Record<string, string>;
  /** Fields whose identifiers get their names; "field|inner" reaches into a nested record. */
  translateKeys?: readonly string[];
  /** Only for what writes nothing. */
  cancelFlag?: CancelFlag;
  /** Milliseconds in the place of the usual 30 s; 0 waits as long as it takes. */
  timeout?: number;
  /**
   * Nothing is written, so that a phone may ask once more when the connection has failed. With a `cancelFlag` that is
   * taken for granted.
   */
  isRead?: boolean;
  onUploadProgress?(percent: number, loaded: number, total: number): void;
  /** Writes this call to the console, in development only and without its secrets. */
  showLog?: boolean;
}

const expiredCode = 40005;

let signOut = () => {};
/** Registers what signs the user out when the backend reports an expired sign-in. */
export const onExpired = (listener: () => void) => {
  signOut = listener;
};

/**
 * Calls one backend operation. It returns nothing and never throws: the result reaches the caller through the
 * callbacks, and the user through a toast or by being signed out.
 */
export function request<Name extends FetchName>(options: RequestOptions<Name>): void {
  const { fetchName } = options;
  if (!fetchName) console.error('请传入接口名称');
  else if (!Object.hasOwn(operations, fetchName)) console.error('传入的接口名称不存在，请检查', fetchName);
  else void send(options);
}

async function send<Name extends FetchName>(options: RequestOptions<Name>) {
  const { fetchName, final, cancelFlag } = options;
  const log = options.showLog && __DEV__ ? (tag: string, value: unknown) => console.log(tag, masked(value)) : () => {};
  cancelFlag?.cancel?.();
  const abort = new AbortController();
  if (cancelFlag) cancelFlag.cancel = () => abort.abort();

  const sent = Date.now();
  const { token, netType } = session;
  let ok = false;
  try {
    const config = settingsOf(options);
    // Loaded on demand: few calls name their menu, and the cipher would slow down every start.
    if (options.menuId) config.headers.MID = (await import('./rsa')).rsaEncrypt(options.menuId);
    log('请求参数设置', config);
    const { data } = await ask({ ...config, signal: abort.signal }, options.isRead ?? Boolean(cancelFlag));
    const { isRanking } = operations[fetchName] as Endpoint;
    const body = bodyOf(isRanking ? withAllRows(data) : data);
    ok = Boolean(Number(body.success));
    log(ok ? '成功获取的数据' : '获取错误1', body);
    if (ok) succeed(options, body);
    else failed(options, body);
  } catch (error) {
    if (isCancel(error)) return console.log('请求被取消');
    const answer = isAxiosError(error) ? error.response : undefined;
    // Returning to the app, a phone tells of its network a moment late: what was sent by then may have arrived.
    const wasOffline = netType === 'none' && session.netType === 'none';
    const body: ApiResponse = !answer && wasOffline ? { message: notSent } : bodyOf(answer?.data);
    log('获取错误2', body);
    if (body.code !== expiredCode) failed(options, body);
    // A late response to the previous user's request says nothing about the one signed in now.
    else if (token === session.token) expire(fetchName);
  }
  log('请求时间：', `${Date.now() - sent}ms`);
  guarded(fetchName, () => final?.(ok));
}

function settingsOf<Name extends FetchName>({ fetchName, params, ...options }: RequestOptions<Name>) {
  const { method = 'post', path } = operations[fetchName] as { method?: string; path: string };
  const progress = options.onUploadProgress;
  const config: AxiosRequestConfig & { headers: Record<string, string> } = {
    method,
    url: `${session.baseUrl || urlConfig.ppe}${path}`,
    headers: {
      Authorization: options.token ?? session.token,
      netType: session.netType,
      ...options.headers,
    },
    ...(options.timeout !== undefined && { timeout: options.timeout }),
    onUploadProgress: progress && ((event) => progress(...progressOf(event))),
  };
  if (params && method === 'get') config.params = params;
  else if (params)
    config.data = fetchName === 'login' ? withFallbackPosition(params as unknown as LoginParams) : params;
  return config;
}

/** The platform's own staff may sign in without a position, but the backend demands one. */
function withFallbackPosition(params: LoginParams): LoginParams {
  if (params.companyId !== platformCompanyId || Number(params.loginDevice?.longitude)) return params;
  return { ...params, loginDevice: { ...params.loginDevice, ...fallbackPosition } };
}

export function progressOf({ loaded, total = 0 }: { loaded: number; total?: number }): [number, number, number] {
  const percent = loaded > total ? 100 : total && Math.round((loaded / total) * 10_000) / 100;
  return [percent, loaded, total];
}

function succeed<Name extends FetchName>(options: RequestOptions<Name>, body: ApiResponse) {
  const { fetchName, translateKeys, success } = options;
  const { isList } = operations[fetchName] as Endpoint;
  const payload = isList && !Array.isArray(body.data) ? [] : (body.data ?? []);
  const names = body.translate ?? {};
  if (translateKeys?.length) guarded(fetchName, () => enrich(payload, names, translateKeys));
  guarded(fetchName, () => success?.(payload as DataOf<Name>, names));
}

function failed<Name extends FetchName>({ fetchName, fail }: RequestOptions<Name>, body: ApiResponse) {
  console.log('fetchName:', fetchName);
  const message = failureText(body);
  if (fail) guarded(fetchName, () => fail({ ...body, message }));
  else Toast.failedLoad(message);
}

function expire(fetchName: FetchName) {
  console.log(fetchName);
  Toast.show('您的登录已失效，请重新登录');
  setTimeout(() => signOut(), 100);
}

/** An error thrown by the caller's own callback doesn't make the call a failed one. */
function guarded(fetchName: FetchName, run: () => void) {
  try {
    run();
  } catch (error) {
    console.error(fetchName, error);
  }
}

/** Makes null rows empty records: `withoutNulls` would remove them, and the rows after them would move up. */
function withAllRows(answer: unknown) {
  const { data } = (answer ?? {}) as ApiResponse;
  return Array.isArray(data) ? { ...(answer as ApiResponse), data: data.map((row) => row ?? {}) } : answer;
}

/** Empty when the response has no body, or one that isn't a record. */
const bodyOf = (data: unknown) => (typeof data === 'object' && data ? (withoutNulls(data) as ApiResponse) : {});
