import { isApproval, pushToAndroid } from '../../api/appConfig';
import { lazyScreen } from '../../components/ui/screen/route';
import { useAppState } from '../../store/store';
import { useAppInfo } from '../../store/useAppInfo';
import { PrivacyConsent } from '../legal/PrivacyConsent';
import { OverlayLayer } from '../overlay/OverlayLayer';
import { useWhiteListed } from '../overlay/permission/useWhiteListed';

const PermissionGate = lazyScreen(() => import('../overlay/permission/PermissionGate').then((m) => m.PermissionGate));
const AttendanceReminder = lazyScreen(() => import('../overlay/AttendanceReminder').then((m) => m.AttendanceReminder));
const VersionUpdatePrompt = lazyScreen(() =>
  import('../overlay/VersionUpdatePrompt').then((m) => m.VersionUpdatePrompt),
);
const ImMessageListener = lazyScreen(() =>
  import('../overlay/message/ImMessageListener').then((m) => m.ImMessageListener),
);

/** What lies over every screen, the later above the earlier; one that is held back starts anew afterwards. */
export function Overlays({ routeName }: { routeName: string }) {
  const signedIn = useAppState(({ loginInfo }) => Boolean(loginInfo));
  const { isPrivacy, isSolo, eId, showIntro, showBindWechat, showReminder } = useAppInfo();
  const whiteListed = useWhiteListed();
  const welcomed = !showIntro && !showBindWechat;
  const working = signedIn && welcomed && !isApproval;

  return (
    <>
      <OverlayLayer>{working && !showReminder && whiteListed === false && <PermissionGate />}</OverlayLayer>
      <PrivacyConsent routeName={routeName} />
      <OverlayLayer>{working && !isSolo && <AttendanceReminder />}</OverlayLayer>
      <OverlayLayer>{isPrivacy && welcomed && !showReminder && <VersionUpdatePrompt />}</OverlayLayer>
      <OverlayLayer>{signedIn && eId && !pushToAndroid && <ImMessageListener eId={eId} />}</OverlayLayer>
    </>
  );
}
