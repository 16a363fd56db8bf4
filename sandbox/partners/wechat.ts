/*
 * Plays the WeChat app: it lists the identities, issues a sign-in code for a chosen one, and shows
 * or pays a recharge order by its prepayId. Identities and orders are the firm's own, and an
 * unknown one gets a 404.
 */
import { Hono } from 'hono';
import { payOrder, rechargeOrders } from '../areas/resource/recharges';
import { records } from '../backend/records';
import type { Partner } from './partner';

/** What a test may change about the WeChat on the phone. */
export const wechatApp = records(() => ({
  installed: true,
  /** Another app answers in WeChat's name, with a `state` of its own. */
  forged: false,
}));

export const wechat: Partner = ({ firm }) => {
  const { identities, issueCode } = firm.wechat;
  const routes = new Hono();
  routes.get('/', (c) => c.json({ installed: wechatApp(firm).installed, identities }));
  routes.post('/code', async (c) => {
    const { unionId, state } = await c.req.json<{ unionId: string; state: string }>();
    const identity = identities.find((one) => one.unionId === unionId);
    if (!identity) return c.notFound();
    // The state returns as it came, so the asker can match the answer to its request. When forged
    // is set, only the state differs; the code is still issued.
    return c.json({ code: issueCode(identity), state: wechatApp(firm).forged ? 'forged' : state });
  });
  routes.post('/order', async (c) => {
    const { prepayId } = await c.req.json<{ prepayId: string }>();
    const order = rechargeOrders(firm).get(prepayId);
    return order ? c.json(order.totalFee) : c.notFound();
  });
  routes.post('/pay', async (c) => {
    const { prepayId } = await c.req.json<{ prepayId: string }>();
    return payOrder(prepayId, firm) ? c.json(true) : c.notFound();
  });
  return { routes };
};
