import BackgroundService from 'react-native-background-actions';
import { device } from '../device';
import { switched } from '../settings';
import { allowRecording } from '../sound/audioMode';

/**
 * Android takes the microphone from an app in the background, and halts it, unless a notice says what it is doing. It
 * must be there before the app leaves the foreground, and the microphone allowed. Answers how to end it.
 */
export function holdLine(): () => void {
  // Recording is switched off again, or iPhones would go on playing everything through the earpiece.
  if (device.system !== 'android') return () => void allowRecording(false);
  // Builds for store review lack the service and its permission.
  if (switched('IS_APPROVAL', true)) return () => {};
  const held = BackgroundService.start(() => new Promise(() => {}), {
    taskName: 'call',
    taskTitle: '智慧AI通话任务',
    taskDesc: '正在监听通话，点击返回应用',
    taskIcon: { name: 'notification_icon', type: 'drawable' },
    foregroundServiceType: ['microphone'],
  }).catch((error) => console.error('sip', error));
  return () => void held.then(() => BackgroundService.stop());
}
