import { randomUUID } from 'node:crypto';
import { Hono } from 'hono';
import type { Partner } from './partner';

const people = ['栖岸小林说房', '园区买房日记'];

export const douyin: Partner = () => {
  const routes = new Hono();
  routes.get('/', (c) => c.json(people));
  // No operation takes such a code, so nobody needs to remember it.
  routes.post('/code', (c) => c.json({ code: randomUUID() }));
  /** The consumer site's page that leads from a shared card to the address behind it. */
  routes.get('/open', (c) => {
    const address = c.req.query('douyinRedirect') ?? '';
    return /^https?:\/\//.test(address) ? c.redirect(address) : c.notFound();
  });
  return { routes };
};
