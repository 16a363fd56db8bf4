import type { IncomingMessage } from 'node:http';
import type { Hono } from 'hono';
import type { WebSocket } from 'ws';
import type { Sandbox } from '../server';

/** Plays one service outside the app, under /partners/<its name in the list>. */
export type Partner = (sandbox: Sandbox) => {
  routes?: Hono;
  /** Subprotocols whose web sockets come to this partner even when they are opened outside its address. */
  protocols?: string[];
  /** Takes every web socket opened at that address or below it. */
  socket?(socket: WebSocket, request: IncomingMessage): void;
};
