import type { PluginFunc } from 'dayjs';
import { setting } from '@/platform/settings';

/** What the plugin needs to know of dayjs: without a `date` it takes the present. */
interface Parsing {
  parse(config: { date?: unknown }): void;
}

/** Minutes by which China's time is ahead of UTC; the backend's clocks show it unless a setting says otherwise. */
const chinaAhead = 480;

/**
 * The backend sends and expects times as texts without a time zone, as its own clocks show them. With this plugin
 * `dayjs()` is what they show now, also on a phone in another time zone. For a time stamp use `Date.now()`.
 */
export const backendClock: PluginFunc = (_, { prototype }) => {
  const proto = prototype as unknown as Parsing;
  const { parse } = proto;
  const ahead = Number(setting('UTC_OFFSET') || chinaAhead);
  const present = () => {
    const here = new Date();
    return new Date(here.getTime() + (ahead + here.getTimezoneOffset()) * 60_000);
  };
  proto.parse = function (config) {
    parse.call(this, config.date === undefined ? { ...config, date: present() } : config);
  };
};
