import BackgroundService from 'react-native-background-actions';
import { device } from '../device';
import { switched } from '../settings';
import { holdMicrophone } from '../sound/audioMode';
import { stayAwake } from '../stayAwake';
import { whenActive } from '../whenActive';

/** Keeps the line for calls, once the microphone is allowed; answers how to end that. */
export function holdLine(): () => void {
  if (device.system !== 'android') {
    const held = holdMicrophone(false);
    // A phone that locks itself between two calls doesn't hear the next.
    const letSleep = stayAwake();
    return () => {
      letSleep();
      void held.then((end) => end());
    };
  }
  // Builds for store review lack the service and its permission.
  if (switched('IS_APPROVAL', true)) return () => {};
  let holds = true;
  const noticed = new Promise<void>((resolve) => {
    // Android ends an app that takes the microphone in the background.
    whenActive(() => {
      if (holds) noticeCalls(resolve);
    });
  });
  return () => {
    holds = false;
    // Android ends an app that ends such a service before its notice is there.
    void noticed.then(() => BackgroundService.stop());
  };
}

/**
 * Android takes the microphone from an app in the background, and halts it, unless a notice says what it is doing. It
 * must be there before the app leaves the foreground, and the microphone allowed.
 */
function noticeCalls(shown: () => void) {
  const run = () => {
    shown();
    return new Promise<void>(() => {});
  };
  BackgroundService.start(run, {
    taskName: 'call',
    taskTitle: '智慧AI通话任务',
    taskDesc: '正在监听通话，点击返回应用',
    taskIcon: { name: 'notification_icon', type: 'drawable' },
    foregroundServiceType: ['microphone'],
  }).catch((error) => console.error('sip', error));
}
