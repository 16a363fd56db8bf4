import { Hono } from 'hono';
import { html } from 'hono/html';
import type { Partner } from './partner';

/** The site on which the firm's customers look at houses: here every page of it only tells its address. */
export const site: Partner = () => {
  const routes = new Hono();
  routes.get('/*', (c) =>
    c.html(html`<!doctype html><meta name="viewport" content="width=device-width" /><title>房源</title>
      <body style="font:16px system-ui;padding:24px"><h1>消费者网站</h1><p style="overflow-wrap:anywhere">${c.req.path}</p></body>`),
  );
  return { routes };
};
