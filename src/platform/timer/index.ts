import type { Repeat } from './types';

interface Task {
  run(): void;
  every: number;
  due: number;
}

const tasks = new Set<Task>();
/** Timers fire a little early or late. */
const tolerance = 1000;

/**
 * In the background a phone halts JavaScript's timers, not its events: whoever still hears any there
 * calls this, so that what is due gets its turn.
 */
export function runDue() {
  const now = Date.now();
  for (const task of tasks) {
    if (task.due > now + tolerance) continue;
    task.due = now + task.every;
    task.run();
  }
}

export const repeat: Repeat = (run, every) => {
  const task: Task = { run, every, due: Date.now() + every };
  tasks.add(task);
  const timer = setInterval(runDue, every);
  return () => {
    clearInterval(timer);
    tasks.delete(task);
  };
};
