/*
 * Scores how well a project is looked after, from what was done for it and how long ago. A rule
 * joins a source of deeds to points by age; earnedUnder turns it into contributions by project,
 * and the totals as well as both operations are built on that. No points are stored: ages are
 * measured against the present at each call, so points run out by themselves.
 */
import type { ScoreContribution } from '@/api/record/community/communityScore';
import type { ContentKind } from '@/api/record/house/contentKinds';
import type { NewHouseScore } from '@/api/record/newHouse/newHouseScore';
import type { Operations } from '../../backend/operation';
import { day } from '../../durations';
import type { Firm } from '../../firm';
import { contents } from '../house/userContent';
import { ecSources } from './ecSources';
import { newHouseLogs } from './newHouseLogs';
import { newHouseOf } from './newHouses';
import { deals, type RoomRecord, specials } from './roomRecords';

/** Something that somebody did for a project. */
interface Done {
  houseNo: string;
  createId: string;
  createTime: string;
  currentValue?: string;
  remarks?: string;
}

/** What earns how many points for how many days after it was done; only the newest counts, unless `each` is set. */
interface Rule {
  done(firm: Firm): Done[];
  tiers: [days: number, points: number][];
  each?: true;
}

/**
 * An entry of the log without a value earns nothing. The flatMap filters and reshapes in one pass,
 * giving an empty list for what is dropped.
 */
const logged = (field: string) => (firm: Firm) =>
  newHouseLogs(firm).flatMap(({ newHouseNo: houseNo, fieldName, value, ...log }) =>
    fieldName === field && value ? [{ ...log, houseNo, currentValue: value }] : [],
  );
/**
 * Replies have a parentNo and are left out, so just the contents that start a thread earn points.
 */
const written = (kind: ContentKind) => (firm: Firm) =>
  contents(firm).flatMap(({ facts, ...one }) =>
    one.kind === kind && !one.parentNo ? [{ ...one, currentValue: facts.title ?? facts.content }] : [],
  );
/**
 * The points go to whoever changed the record last, while its age still counts from its creation.
 */
const toldOf = (recordsOf: (firm: Firm) => RoomRecord[]) => (firm: Firm) =>
  recordsOf(firm).map((one) => ({ ...one, createId: one.updateId, currentValue: one.roomNo }));

const month: Rule['tiers'] = [[30, 1]];

/** By the keys under which the client explains them. */
const rules: Record<string, Rule> = {
  ecCompanyInfo: { done: logged('ecCompanyInfo'), tiers: [[30, 2]] },
  ecCompanyNo: {
    // The infinite limit in the tier below means that a source keeps its point however old it is.
    done: (firm) => ecSources(firm).map((one) => ({ ...one, houseNo: one.newHouseNo, currentValue: one.companyName })),
    tiers: [[Number.POSITIVE_INFINITY, 1]],
    each: true,
  },
  superiority: { done: logged('superiority'), tiers: [[30, 3]] },
  zlsc: { done: logged('zlsc'), tiers: month },
  promotionStatus: { done: logged('promotionStatus'), tiers: month },
  averagePrice: { done: logged('averagePrice'), tiers: [[10, 1]] },
  dynamicsNo: {
    done: written('dynamic'),
    tiers: [
      [2, 20],
      [3, 15],
      [7, 10],
      [10, 5],
    ],
  },
  specialNo: { done: toldOf(specials), tiers: month, each: true },
  dealNo: { done: toldOf(deals), tiers: month, each: true },
  lppl: { done: written('comment'), tiers: month, each: true },
  buyerNo: { done: written('buyshow'), tiers: month, each: true },
  perceptNo: { done: written('watchexp'), tiers: month, each: true },
};

/** What earns points now, with the points, by project. */
function earnedUnder({ done, tiers, each }: Rule, firm: Firm): Map<string, ScoreContribution[]> {
  const earned = new Map<string, ScoreContribution[]>();
  // Comparing the texts orders them by time, as they run from year to second. Newest first is
  // needed twice: a rule without `each` keeps the first that scores, and newHouseScore takes the
  // end time from the first entry.
  const newestFirst = done(firm).toSorted((a, b) => b.createTime.localeCompare(a.createTime));
  for (const { houseNo, createId, createTime, currentValue, remarks } of newestFirst) {
    const age = (Date.now() - new Date(createTime).getTime()) / day;
    // The first tier that fits wins, so tiers must be listed from few days to many. News 2.5 days
    // old misses the limit of 2 and gets 15 points; after 12 days no tier fits and the score is
    // undefined.
    const [, score] = tiers.find(([days]) => age < days) ?? [];
    const known = earned.get(houseNo) ?? [];
    if (!score || (known.length && !each)) continue;
    // Numbered by position within the project, so an id is unique under one rule but can recur
    // under another.
    const id = `${houseNo}${known.length}`;
    earned.set(houseNo, [...known, { id, createId, createTime, currentValue, remarks, score }]);
  }
  return earned;
}

/**
 * The default lets a project without contributions count as 0.
 */
const sumOf = (earned: ScoreContribution[] = []) => earned.reduce((sum, { score = 0 }) => sum + score, 0);

/** How complete the records of all projects are. */
export function perfectPoints(firm: Firm): (houseNo: string) => number {
  // Evaluates the rules once for all projects, and the returned function just looks up and adds.
  // It is a snapshot: ask for a new one after a change.
  const earned = Object.values(rules).map((rule) => earnedUnder(rule, firm));
  return (houseNo) => earned.reduce((sum, byHouse) => sum + sumOf(byHouse.get(houseNo)), 0);
}

export const newHouseScores: Operations = {
  newHouseScore: ({ params, firm }): NewHouseScore => {
    const { newHouseNo } = newHouseOf(firm, params.newHouseNo);
    return Object.fromEntries(
      Object.entries(rules).flatMap(([key, rule]) => {
        const earned = earnedUnder(rule, firm).get(newHouseNo);
        // A rule that brings no points now is absent from the answer, not present with 0.
        if (!earned) return [];
        // Counts people, not deeds: three deals entered by one employee give 1.
        const empCount = new Set(earned.map(({ createId }) => createId)).size;
        return [[key, { fraction: sumOf(earned), empCount, endTime: earned[0]?.createTime?.slice(0, 10) }]];
      }),
    );
  },
  newHouseScoreDetail: ({ params: { newHouseNo, fieldName }, firm }) => {
    const rule = rules[fieldName];
    // A field that has no rule and a project that has no points both give an empty list.
    return (rule && earnedUnder(rule, firm).get(newHouseNo)) ?? [];
  },
};
