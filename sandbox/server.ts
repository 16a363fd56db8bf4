import { createServer } from 'node:http';
import type { AddressInfo, Socket } from 'node:net';
import { getRequestListener } from '@hono/node-server';
import { Hono } from 'hono';
import { cors } from 'hono/cors';
import { WebSocketServer } from 'ws';
import type { Settings } from '@/platform/settings';
import { type NewNotice, push } from './areas/app/notices';
import { deliverReminders } from './areas/follow/reminders';
import { backend } from './backend/backend';
import { makeRecords } from './backend/records';
import { settingsLines, settingsScript } from './clientSettings';
import { createFirm } from './firm';
import { exportedApp, forwardedApp, forwardSocket } from './hostedApp';
import { map } from './map/map';
import { partners } from './partners/all';
import { storage } from './storage';

interface Options {
  /** A free one unless told. */
  port?: number;
  /** Folder of a finished web export, or the address of a running development server. */
  app?: string;
  /** Laid over the client's settings; `{origin}` stands for this server's address. */
  settings?: Settings;
  /** Keeps text messages and the like off the console. */
  quiet?: boolean;
}

export type Sandbox = Awaited<ReturnType<typeof startSandbox>>;

/** The world outside the app, under one address. */
export async function startSandbox({ port = 0, app, settings, quiet }: Options = {}) {
  const firm = createFirm({ print: quiet ? undefined : console.log });
  makeRecords(firm);
  const { routes, order, requests } = backend(firm);
  const world = new Hono();
  world.use(cors());
  world.get('/settings.js', (c) => c.body(settingsScript(settings), 200, { 'content-type': 'text/javascript' }));
  world.get('/settings.env', (c) => c.text(settingsLines(new URL(c.req.url), settings)));
  world.route('/api', routes);
  world.route('/oss', storage(firm));
  world.route('/map', map());
  world.get('/time', (c) => c.json({ data: { t: String(Date.now()) } }));

  const server = createServer(getRequestListener(world.fetch));
  const connections = new Set<Socket>();
  server.on('connection', (connection) => {
    connections.add(connection);
    connection.on('close', () => connections.delete(connection));
  });

  const clock = setInterval(() => deliverReminders(firm), 1000).unref();

  const sandbox = {
    /** Known once the server listens, like the port. */
    url: '',
    port,
    firm,
    /** What the operations were called with, oldest first. */
    requests,
    order,
    /** The code that was last sent to a phone and not yet used. */
    smsCode: firm.sms.codeOf,
    /** Sends an employee a system notice, which also arrives as an instant message. */
    push: (employeeId: string, notice: NewNotice) => push(firm, employeeId, notice),
    close: () =>
      new Promise<void>((resolve) => {
        clearInterval(clock);
        server.close(() => resolve());
        for (const connection of connections) connection.destroy();
      }),
  };

  const running = Object.entries(partners).map(([name, partner]) => ({ name, ...partner(sandbox) }));
  for (const { name, routes } of running) if (routes) world.route(`/partners/${name}`, routes);
  const forwarded = app?.startsWith('http') ? app : undefined;
  if (app) world.route('/', forwarded ? forwardedApp(forwarded) : exportedApp(app));

  const sockets = new WebSocketServer({ noServer: true, handleProtocols: ([first]) => first ?? false });
  server.on('upgrade', (request, socket, head) => {
    const [, top, name] = request.url?.split(/[/?]/) ?? [];
    const protocol = request.headers['sec-websocket-protocol'] ?? '';
    const take = running.find((one) =>
      top === 'partners' ? one.name === name : one.protocols?.includes(protocol),
    )?.socket;
    if (take) sockets.handleUpgrade(request, socket, head, (opened) => take(opened, request));
    else if (forwarded) forwardSocket(forwarded, request, socket, head);
    else socket.destroy();
  });

  await new Promise<void>((resolve, reject) => server.once('error', reject).listen(port, resolve));
  sandbox.port = (server.address() as AddressInfo).port;
  sandbox.url = `http://127.0.0.1:${sandbox.port}`;
  return sandbox;
}
