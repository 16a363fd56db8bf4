/*
 * Turns an HTTP request into a call of one operation and wraps the result for the client. Method
 * and path give the name, and the parameters are read and the call recorded; then a test's order
 * may delay it, replace the answer or cut the connection. After that come the sign-in, the right
 * to the menu and the operation itself. A `Refusal` is answered with status 200 and its code in
 * the body, any other error from these last steps with 500.
 */
import { setTimeout as wait } from 'node:timers/promises';
import type { HttpBindings } from '@hono/node-server';
import { RESPONSE_ALREADY_SENT } from '@hono/node-server/utils/response';
import { type Context, Hono } from 'hono';
import { type FetchName, operations as table } from '@/api/table/operations';
import { operations } from '../areas/all';
import { refuseWithoutMenu } from '../areas/organization/role/roles';
import type { Employee, Firm } from '../firm';
import { decrypt } from '../keys';
import { namesIn } from './namesIn';
import { type Call, Refusal } from './operation';
import { orderBook } from './orderBook';

/** A call that reached the backend, for tests to look at. */
interface ReceivedCall {
  name: FetchName;
  params: Record<string, unknown>;
  headers: Record<string, string>;
}

type Env = { Bindings: HttpBindings };
/**
 * With `never` as its parameters, this type can stand for operations of differing parameters; the
 * casts in `answer` rely on that.
 */
type Handler = (call: Call<never, never>) => unknown;

const remembered = 1000;
/**
 * Several names can share one method and path, so each key holds a list.
 */
const namesByPath = new Map<string, FetchName[]>();
for (const [name, { method = 'post', path }] of Object.entries(table)) {
  const key = `${method} ${path}`;
  namesByPath.set(key, [...(namesByPath.get(key) ?? []), name as FetchName]);
}

/** The platform's backend: every operation of the client's table, answered from the firm's data. */
export function backend(firm: Firm) {
  const { order, next } = orderBook();
  const requests: ReceivedCall[] = [];
  const routes = new Hono<Env>();

  routes.all('*', async (c) => {
    const names = namesByPath.get(`${c.req.method.toLowerCase()} ${c.req.path}`);
    if (!names) return c.json(refused(404, `没有此接口：${c.req.method} ${c.req.path}`), 404);
    // Of names that share a path, one that is written is preferred. If none is, the first stands
    // in and `answer` refuses it with 50100.
    const name = names.find((one) => operations[one]) ?? names[0];
    if (!name) return c.notFound();
    const params = await paramsOf(c);
    // Recorded before any order applies, so tests also see calls that are cut or fail.
    requests.push({ name, params, headers: c.req.header() });
    if (requests.length > remembered) requests.shift();

    // Orders come before the sign-in check, so they work for callers without a session. A delay
    // alone falls through to the usual answer.
    const ordered = next(names);
    if (ordered?.delay) await wait(ordered.delay);
    if (ordered?.missing) return cut();
    if (ordered?.broken) return c.text('<html>502');
    if (ordered?.status) return c.body(null, ordered.status as 500);
    if (ordered?.expired) return c.json(expired, 401);
    // Compared with undefined, so that an ordered code of 0 counts too.
    if (ordered?.code !== undefined) return c.json(refused(ordered.code, ordered.message, ordered.data));

    const user = firm.sessions.userOf(c.req.header('authorization'));
    const written = operations[name];
    // An operation written as an object with `run` is open to callers who aren't signed in; a
    // plain function is not.
    const open = typeof written === 'object';
    if (!user && !open) return c.json(expired, 401);
    const origin = new URL(c.req.url).origin;
    try {
      refuseWithoutRight(c.req.header('mid'), user, firm);
      // Asks for the key, not the value, so that ordered data of null replaces the answer too. The
      // operation then doesn't run.
      const data = ordered && 'data' in ordered ? ordered.data : await answer();
      // Comes after the operation, so its changes stay although the caller gets no answer.
      if (ordered?.lost) return cut();
      return reply({ success: true, data, translate: namesIn(data, firm) });
    } catch (error) {
      if (error instanceof Refusal) return reply(refused(error.code, error.message, error.data));
      console.error(name, error);
      return c.json(refused(50000, '沙盒出错，详见其控制台'), 500);
    }

    // Promises nine bytes of body and ends the socket without sending them, so the caller sees an
    // answer break off.
    function cut() {
      // Browsers send a call again when not even the first line of an answer came.
      c.env.incoming.socket.end('HTTP/1.1 200 OK\r\nContent-Length: 9\r\n\r\n');
      // Tells the server adapter not to write a response of its own to the socket that was just
      // ended.
      return RESPONSE_ALREADY_SENT;
    }

    /** Records name stored files as "oss://…"; the address depends on how the caller reaches this server. */
    function reply(body: object) {
      // Replacing in the finished text also reaches addresses inside JSON that records hold as
      // strings.
      const text = JSON.stringify(body).replaceAll('oss://', `${origin}/oss/`);
      return c.body(text, 200, { 'content-type': 'application/json' });
    }

    function answer() {
      if (!written) throw new Refusal(50100, `沙盒未实现：${name}`);
      const run = (open ? written.run : written) as Handler;
      return run({ params, user, firm, origin, headers: c.req.raw.headers } as Call<never, never>);
    }
  });

  return { routes, order, requests };
}

const refused = (code: number, message = '', data?: unknown) => ({ success: false, code, message, data });
const expired = refused(40005, '登录已失效');

/**
 * Applies to calls that carry the `mid` header. Those need a readable menu id and a signed-in
 * user, even if the operation is open.
 */
function refuseWithoutRight(encrypted: string | undefined, user: Employee | undefined, firm: Firm) {
  if (!encrypted) return;
  const menuId = decrypt(encrypted);
  if (!menuId || !user) throw new Refusal(40300, '您没有此功能的权限');
  refuseWithoutMenu(menuId, user, firm);
}

async function paramsOf(c: Context<Env>): Promise<Record<string, unknown>> {
  if (c.req.method === 'GET') return queryOf(c.req.queries());
  if (c.req.header('content-type')?.startsWith('multipart/')) return c.req.parseBody();
  const text = await c.req.text();
  return text ? JSON.parse(text) : {};
}

/** A query writes its ordering as orders[0].column=…; other keys that repeat are lists. */
function queryOf(query: Record<string, string[]>) {
  const params: Record<string, unknown> = {};
  const orders: Record<string, string>[] = [];
  for (const [key, values] of Object.entries(query)) {
    const [, index, field] = key.match(/^orders\[(\d)\]\.(\w+)$/) ?? [];
    // Merges by index, so orders[0].column=price and orders[0].asc=true become one entry { column:
    // 'price', asc: 'true' }, whichever comes first. The values stay texts.
    if (index && field) orders[Number(index)] = { ...orders[Number(index)], [field]: values[0] ?? '' };
    else params[key] = values.length > 1 ? values : values[0];
  }
  return orders.length ? { ...params, orders } : params;
}
