import type { PluginFunc } from 'dayjs';
import { setting } from '@/platform/settings';

/** A date is parsed by dayjs; without one it is the present. */
interface Parsing {
  parse(config: { date?: unknown }): void;
}

/** Where no setting tells, the backend's clocks are China's: so many minutes ahead of UTC. */
const chinaAhead = 480;

/**
 * The backend tells and takes times as the texts that its own clocks show. With this plugin `dayjs()` is what they show
 * now, also on a phone that is set to another time zone. Whoever needs a moment as such takes `Date.now()`.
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
