import { Hono } from 'hono';
import { records } from '../backend/records';
import type { Partner } from './partner';

/** What a test may change about the phone's line. */
export const carrierLine = records(() => ({
  /** The carrier can tell the number. */
  available: true,
  /** If set, the carrier refuses to issue a token, for this reason. */
  failure: '',
}));

/** A number without an account. */
const newPhone = '13862100099';

export const carrier: Partner = ({ firm }) => {
  const phones = [newPhone, ...firm.employees.flatMap((one) => (one.identityCard ? [one.phone] : []))];
  const routes = new Hono();
  routes.get('/', (c) => c.json({ available: carrierLine(firm).available, phones }));
  routes.post('/token', async (c) => {
    const { phone } = await c.req.json<{ phone: string }>();
    const { failure } = carrierLine(firm);
    if (failure) return c.json({ kind: 'failed', desc: failure });
    return c.json({ kind: 'token', token: firm.carrier.issueToken(phone) });
  });
  return { routes };
};
