import { useSyncExternalStore } from 'react';
import type { TrainVideo, WatchReport } from '@/api/record/training/train';
import { request } from '@/api/request';
import { session } from '@/api/session';
import { emitRefresh } from '@/store/emitRefresh';
import { unsaved } from '@/store/unsaved';

type Reports = ReadonlyMap<string, WatchReport>;

/** What the signed-in user has watched in this run of the app, by section: the backend may hear of it later. */
let reports: Reports = new Map();
let owner = '';
const silent = () => {};
const listeners = new Set<() => void>();

/** The key under which the phone keeps finished sections until the backend has confirmed them. */
const keptUnder = () => JSON.stringify([session.selfEmpId, 'watchProgress']);
const kept = () => (unsaved.get(keptUnder()) as WatchReport[] | undefined) ?? [];
const keep = (changed: WatchReport[]) => {
  if (changed.length) unsaved.set(keptUnder(), changed);
  else unsaved.remove(keptUnder());
};
const confirm = ({ videoNo }: WatchReport) => keep(kept().filter((one) => one.videoNo !== videoNo));

function ownReports(): Reports {
  if (owner !== session.selfEmpId) {
    owner = session.selfEmpId;
    reports = new Map(kept().map((report) => [report.videoNo, report]));
  }
  return reports;
}

function change(changed: Reports) {
  reports = changed;
  for (const listener of listeners) listener();
}

/**
 * Notes where the user is in a section, and tells the backend. The end of a section is sent again later if it fails.
 */
export function reportWatched(report: WatchReport) {
  const before = ownReports().get(report.videoNo);
  change(new Map(reports).set(report.videoNo, { ...before, ...report }));
  if (!report.watchFinishFlag) return request({ fetchName: 'watchProgress', params: report });
  keep([...kept().filter(({ videoNo }) => videoNo !== report.videoNo), report]);
  const { selfEmpId } = session;
  request({
    fetchName: 'watchProgress',
    params: report,
    success() {
      if (selfEmpId !== session.selfEmpId) return;
      confirm(report);
      // Its course may be finished now, which lists show.
      emitRefresh('courseDetail');
    },
  });
}

/** Milliseconds: the course opens only after these reports. */
const longestWait = 5000;

/** Sends the finished sections that the backend hasn't confirmed, before it is asked how far the user is. */
export function catchUp(done: () => void) {
  const { selfEmpId } = session;
  const waiting = kept().length;
  let left = waiting;
  if (!left) return done();
  for (const params of kept())
    request({
      fetchName: 'watchProgress',
      params,
      success: () => selfEmpId === session.selfEmpId && confirm(params),
      timeout: longestWait,
      fail: silent,
      final() {
        left -= 1;
        if (left) return;
        done();
        if (kept().length < waiting) emitRefresh('courseDetail');
      },
    });
}

/** Drops the reports of sections for which the backend has progress, except for ends that it hasn't confirmed. */
export function forgetKnown(sections: readonly TrainVideo[]) {
  const ends = kept().map(({ videoNo }) => videoNo);
  const known = sections.filter((one) => one.trainVideoUserBean?.watchProgress && !ends.includes(one.videoNo));
  const changed = new Map(ownReports());
  for (const { videoNo } of known) changed.delete(videoNo);
  if (changed.size < reports.size) change(changed);
}

const listen = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

/** The sections with the user's newest progress. */
export function useWatched(sections: readonly TrainVideo[]): TrainVideo[] {
  const own = useSyncExternalStore(listen, ownReports);
  return sections.map((section) => {
    const report = own.get(section.videoNo);
    if (!report) return section;
    const { watchProgress, watchFinishFlag } = report;
    const before = section.trainVideoUserBean;
    const progress = { ...before, watchProgress, watchFinishFlag: watchFinishFlag ?? before?.watchFinishFlag };
    return { ...section, trainVideoUserBean: progress };
  });
}
