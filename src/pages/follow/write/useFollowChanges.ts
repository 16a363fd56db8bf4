import { useEffect, useState } from 'react';
import { type FollowChanges, withChanges } from './followDraft';

/** What couldn't be saved after its editor had been left. */
const unsaved = new Map<string, FollowChanges>();

/** What the user enters for a task. Text whose save failed too late to be seen is there when they open the task again. */
export function useFollowChanges(task: string) {
  const [changes, setChanges] = useState<FollowChanges>(() => unsaved.get(task) ?? {});
  useEffect(() => {
    unsaved.delete(task);
  }, [task]);
  return {
    changes,
    change: (changed: FollowChanges) => setChanges((kept) => withChanges(kept, changed)),
    keepForNextTime: () => unsaved.set(task, changes),
  };
}
