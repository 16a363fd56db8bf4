import { createHash, sign } from 'node:crypto';
import { Hono } from 'hono';
import { records } from '../backend/records';
import { platformKey } from '../keys';
import type { Partner } from './partner';

/** The newest package of the client's code; a test may change it. */
export const newestPackage = records(() => ({
  id: 'package-1.7.3',
  content: '// V1.7.3',
  /** What arrives instead, when somebody has changed it on the way. */
  tampered: '',
  /** Where the whole package is, once the installed one is too old for updates. */
  fullPackage: '',
  /** The service doesn't answer. */
  fails: false,
}));

export const update: Partner = ({ firm }) => {
  const routes = new Hono();
  routes.post('/check', async (c) => {
    const { installed } = await c.req.json<{ installed: string }>();
    const { id, content, fullPackage, fails } = newestPackage(firm);
    if (fails) return c.text('', 503);
    if (fullPackage) return c.json({ expired: true, downloadUrl: fullPackage });
    if (installed === id) return c.json({ upToDate: true });
    const hash = createHash('sha256').update(content).digest('hex');
    const signature = sign('sha256', Buffer.from(content), platformKey).toString('base64');
    return c.json({ update: { id, url: '/partners/update/package', hash, signature } });
  });
  routes.get('/package', (c) => c.body(newestPackage(firm).tampered || newestPackage(firm).content));
  return { routes };
};
