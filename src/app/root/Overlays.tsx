/*
 * Decides from the store which overlays are mounted above the screens. Sign-in, intro, call and
 * task states are read as separate values, then combined into one condition for each overlay.
 * Every overlay sits in a `Layer` of its own, whose boundary draws nothing on failure, so one
 * broken overlay doesn't take down its neighbours. The watermark comes last and has no condition
 * here.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { isApproval, pushToAndroid } from '@/api/appConfig';
import { LoadBoundary } from '@/components/ui/screen/LoadBoundary';
import { lazyComponent } from '@/components/ui/screen/lazyComponent';
import { useAppState } from '@/store/store';
import { useAppInfo } from '@/store/useAppInfo';
import { useWhiteListed } from '../overlay/useWhiteListed';
import { Watermark } from './Watermark';

/**
 * The import is passed as a function, and `then` picks out the named export that is to be
 * rendered.
 */
const PermissionGate = lazyComponent(() => import('../overlay/PermissionGate').then((m) => m.PermissionGate));
const AttendanceReminder = lazyComponent(() =>
  import('../overlay/AttendanceReminder').then((m) => m.AttendanceReminder),
);
const VersionUpdatePrompt = lazyComponent(() =>
  import('../overlay/VersionUpdatePrompt').then((m) => m.VersionUpdatePrompt),
);
const ImMessageListener = lazyComponent(() =>
  import('../overlay/message/ImMessageListener').then((m) => m.ImMessageListener),
);
const AiTaskCallOverlay = lazyComponent(() =>
  import('../overlay/aiTask/AiTaskCallOverlay').then((m) => m.AiTaskCallOverlay),
);
const DidCallOverlay = lazyComponent(() =>
  import('@/components/call/group/DidCallOverlay').then((m) => m.DidCallOverlay),
);
const TakeLookRecorderBadge = lazyComponent(() =>
  import('../overlay/viewing/TakeLookRecorderBadge').then((m) => m.TakeLookRecorderBadge),
);

/** What lies over every screen, the later above the earlier. An overlay that is hidden for a while starts anew. */
export function Overlays() {
  const signedIn = useAppState(({ loginInfo }) => Boolean(loginInfo));
  const isPrivacy = useAppInfo((info) => info.isPrivacy);
  const isSolo = useAppInfo((info) => info.isSolo);
  const eId = useAppInfo((info) => info.eId);
  // Both the intro and the WeChat binding must be out of the way: with `showIntro` false but
  // `showBindWechat` true this is false, and the overlays that depend on it wait.
  const welcomed = useAppInfo(({ showIntro, showBindWechat }) => !showIntro && !showBindWechat);
  const showReminder = useAppInfo((info) => info.showReminder);
  // Without `AISeatInfo` this is falsy even if a task id is set. The id also serves as the
  // overlay's key, so a change from one task to another mounts a fresh overlay instead of reusing
  // the old one's state.
  const taskId = useAppInfo(({ AITaskId, AISeatInfo }) => AISeatInfo && AITaskId);
  const calling = useAppState(({ commonInfo }) => Boolean(commonInfo.didCallInfo));
  // Tested below with `=== false`, so a value that isn't settled yet, such as undefined, doesn't
  // bring up the gate.
  const whiteListed = useWhiteListed();
  const working = signedIn && welcomed && !isApproval;
  // Whatever ends the sign-in, the recording of a viewing goes on. An app that starts signed out begins none.
  const [canRecord, setCanRecord] = useState(signedIn);
  // It only ever sets true. Starting signed out gives false, signing in gives true, and signing
  // out again leaves it true, so the badge stays mounted.
  useEffect(() => {
    if (signedIn) setCanRecord(true);
  }, [signedIn]);

  return (
    <>
      <Layer>{working && !showReminder && whiteListed === false && <PermissionGate />}</Layer>
      <Layer>{signedIn && calling && <DidCallOverlay />}</Layer>
      <Layer>{signedIn && taskId && <AiTaskCallOverlay key={taskId} taskId={taskId} />}</Layer>
      <Layer>{canRecord && <TakeLookRecorderBadge />}</Layer>
      <Layer>{working && !isSolo && <AttendanceReminder />}</Layer>
      <Layer>{isPrivacy && welcomed && !showReminder && <VersionUpdatePrompt />}</Layer>
      <Layer>{signedIn && eId && !pushToAndroid && <ImMessageListener eId={eId} />}</Layer>
      <Layer>
        <Watermark />
      </Layer>
    </>
  );
}

/** An overlay that can't be loaded or rendered leaves the app running. */
const Layer = ({ children }: { children: ReactNode }) => (
  <LoadBoundary name="overlay" failed={() => null}>
    {children}
  </LoadBoundary>
);
