/*
 * Puts the client app behind the sandbox's own address, in one of two ways. exportedApp reads a
 * finished build from a folder, compresses what is text and sets how long it may be cached.
 * forwardedApp hands each request to a development server instead, and forwardSocket does the same
 * for upgraded connections, which it replays over plain TCP.
 */
import { readFile } from 'node:fs/promises';
import type { IncomingMessage } from 'node:http';
import { connect } from 'node:net';
import { extname, join, normalize } from 'node:path';
import type { Duplex } from 'node:stream';
import { promisify } from 'node:util';
import { brotliCompress, constants, gzip } from 'node:zlib';
import { Hono } from 'hono';
import { proxy } from 'hono/proxy';
import { getMimeType } from 'hono/utils/mime';

/**
 * Quality 6 instead of Brotli's default of 11, because the browser waits while this runs.
 */
const packed = {
  br: (text: Buffer) => promisify(brotliCompress)(text, { params: { [constants.BROTLI_PARAM_QUALITY]: 6 } }),
  gzip: promisify(gzip),
};

/** A finished web export; addresses that aren't files belong to the app's own navigation. */
export function exportedApp(folder: string) {
  const routes = new Hono();
  const compressed = new Map<string, Promise<Buffer>>();

  routes.get('*', async (c) => {
    // Decoding comes first, so that normalize also resolves ".." steps that were written with
    // percent signs.
    const path = normalize(decodeURIComponent(c.req.path));
    // "/houses/12" has no extension and gets the index page, "/main.js" is read as a file; a
    // missing file with an extension gives 404, not the index page.
    const file = extname(path) ? path : '/index.html';
    const content = await readFile(join(folder, file)).catch(() => undefined);
    if (!content) return c.notFound();
    const type = getMimeType(file) ?? 'application/octet-stream';
    c.header('content-type', type);
    // Only files whose names hold a hash of their content may be cached for ever.
    const isForEver = /[.-][0-9a-f]{32}\./.test(file);
    c.header('cache-control', isForEver ? 'public, max-age=31536000, immutable' : 'no-cache');
    const accepted = c.req.header('accept-encoding') ?? '';
    // The order of the list decides: Brotli wins when the browser takes both.
    const encoding = (['br', 'gzip'] as const).find((one) => accepted.includes(one));
    if (!encoding || !/text|javascript|json|svg/.test(type)) return c.body(new Uint8Array(content));
    const key = `${encoding} ${file}`;
    // The map holds promises, so requests that arrive during a compression share it. Files without
    // a hash in their name are packed anew each time, since their content may change under the
    // same name.
    const body = compressed.get(key) ?? packed[encoding](content);
    if (isForEver) compressed.set(key, body);
    c.header('content-encoding', encoding);
    c.header('vary', 'accept-encoding');
    return c.body(new Uint8Array(await body));
  });
  return routes;
}

/** Forwards to a running development server, without the headers by which it would refuse another origin. */
export function forwardedApp(address: string) {
  const routes = new Hono();
  routes.all('*', (c) => {
    const { pathname, search } = new URL(c.req.url);
    return proxy(`${address}${pathname}${search}`, {
      ...c.req,
      headers: { ...c.req.header(), host: undefined, origin: undefined },
    });
  });
  return routes;
}

/**
 * Expects what Node's "upgrade" event passes on: the request, its raw socket and the bytes already
 * read behind the headers.
 */
export function forwardSocket(address: string, request: IncomingMessage, socket: Duplex, head: Buffer) {
  const { hostname, port, host, origin } = new URL(address);
  const upstream = connect(Number(port || 80), hostname, () => {
    // The later host and origin replace the browser's, so the development server sees its own
    // address.
    const headers = Object.entries({ ...request.headers, host, origin });
    const lines = headers.map(([name, value]) => `${name}: ${value}\r\n`).join('');
    upstream.write(`GET ${request.url} HTTP/1.1\r\n${lines}\r\n`);
    // These bytes have left the socket already, so the pipe wouldn't carry them; they must go
    // ahead of it.
    upstream.write(head);
    socket.pipe(upstream).pipe(socket);
  });
  // Either side's failure closes the other, so that no half of the connection stays open.
  upstream.on('error', () => socket.destroy());
  socket.on('error', () => upstream.destroy());
  socket.on('close', () => upstream.destroy());
}
