/*
 * Ties the views of a robot's calls to one monitor, which holds their state and takes their
 * commands. The floating panel stands in while the call screen is closed. An ended call brings up
 * the choice to go on or to follow up, and `followed` replaces that choice with the follow-up
 * dialog.
 */
import { useEffect, useState, useSyncExternalStore } from 'react';
import { AiTaskCallScreen } from './AiTaskCallScreen';
import { AiTaskFloatPanel } from './AiTaskFloatPanel';
import { createCallMonitor } from './callMonitor';
import { HangUpContinueDialog } from './HangUpContinueDialog';
import { QuickFollowDialog } from './QuickFollowDialog';

/** Lies above every screen while a robot phones for the user, who listens, steps in and writes down what was said. */
export function AiTaskCallOverlay({ taskId }: { taskId: string }) {
  // Created once per mount; another `taskId` needs a new mount to take effect.
  const [monitor] = useState(() => createCallMonitor(taskId));
  const { isOpen, ended, followed, ...state } = useSyncExternalStore(monitor.subscribe, monitor.getState);
  useEffect(() => {
    monitor.start();
    return monitor.leave;
  }, [monitor]);

  return (
    <>
      {!isOpen && <AiTaskFloatPanel {...state} monitor={monitor} />}
      <AiTaskCallScreen {...state} visible={isOpen} monitor={monitor} />
      <HangUpContinueDialog
        visible={Boolean(ended && !followed)}
        pausing={state.pausing}
        goOn={monitor.noFollow}
        follow={monitor.follow}
      />
      {followed && (
        <QuickFollowDialog taskId={taskId} call={followed} pausing={state.pausing} onDone={monitor.followedUp} />
      )}
    </>
  );
}
