/*
 * Checks how transfer rules are read from and written into the JSON text of a company's config.
 * Changes aren't sent: `written` runs the change function of a write on a record and unpacks the
 * result, so the tests compare plain lists. The clock stands still, which makes new uids and
 * update times predictable.
 */
import type { ChangeConfig } from '@/api/record/setting/transferRule';
import type { Onto } from '@/components/form/editor/useSave';
import { type KindedRule, rulesIn, saveRule, switchRule } from './transferRules';

const now = 1_800_000_000_000;
jest.useFakeTimers({ now });

const stored: ChangeConfig = {
  autoChange: {
    privateToPublic: [
      { uid: 1, exceededDays: '30', close: true, updateTime: 1 },
      { uid: 2, exceededDays: '60', close: false, updateTime: 5 },
    ],
    mcChangeStatus: [{ uid: 3, updateTime: 5 }],
  },
};
const config = { id: 'CC1', changeConfig: JSON.stringify(stored), houseConfig: '{}' };

/**
 * The config goes out as a string, so it is parsed again here and its two lists are laid beside
 * the other fields sent, such as `id`.
 */
const written = (change: Pick<ReturnType<typeof saveRule>, 'readFirst'>, record = config) => {
  const { changeConfig, ...sent } = change.readFirst.change(record) as unknown as { changeConfig: string };
  return { ...sent, ...JSON.parse(changeConfig).autoChange };
};

/**
 * Stands in for the editor's merge: lays the given changes over the rule as stored.
 */
const over = (changes: Partial<KindedRule>) => ((now: object) => ({ ...now, ...changes })) as Onto<KindedRule>;
/**
 * No earlier attempt has stored the rule.
 */
const notTried = () => undefined;

test('rules of both kinds stand by their last change', () => {
  // Rules 2 and 3 both have time 5; the sort is stable, so the kind listed first stays ahead.
  expect(rulesIn(config).map(({ uid, type }) => [uid, type])).toEqual([
    [2, '1'],
    [3, '2'],
    [1, '1'],
  ]);
  expect(rulesIn({ changeConfig: '{broken' })).toEqual([]);
});

test('an edit leaves alone whether the rule runs, and all others', () => {
  // Says `close: false` while the stored rule 1 has true; the stored value must win.
  const edited = { type: '1', uid: 1, exceededDays: '45', close: false } as const;
  expect(written(saveRule(edited, over({ exceededDays: '45' }), notTried))).toEqual({
    id: 'CC1',
    privateToPublic: [
      { uid: 2, exceededDays: '60', close: false, updateTime: 5 },
      { uid: 1, exceededDays: '45', close: true, updateTime: now },
    ],
    mcChangeStatus: [{ uid: 3, updateTime: 5 }],
  });
});

test('the first rule of a company', () => {
  expect(written(saveRule({ type: '2', exceededDays: '9' }, over({}), notTried), {} as typeof config)).toEqual({
    privateToPublic: [],
    mcChangeStatus: [{ uid: now, exceededDays: '9', close: false, updateTime: now }],
  });
});

test('a new rule that is stored already changes its kind and isn’t made twice', () => {
  const change = { type: '2', exceededDays: '9' } as const;
  // `rules[1]` is uid 2, as found by an earlier attempt. It keeps its uid and moves to the other
  // list.
  expect(written(saveRule(change, over(change), (rules) => rules[1]))).toEqual({
    id: 'CC1',
    privateToPublic: [{ uid: 1, exceededDays: '30', close: true, updateTime: 1 }],
    mcChangeStatus: [
      { uid: 3, updateTime: 5 },
      { uid: 2, exceededDays: '9', close: false, updateTime: now },
    ],
  });
});

test('a switch changes one rule', () => {
  const { privateToPublic } = written(switchRule({ type: '1', uid: 2 }, true));
  expect(privateToPublic.map(({ close }: { close: boolean }) => close)).toEqual([true, true]);
});
