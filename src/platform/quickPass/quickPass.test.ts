/*
 * Checks that overlapping iOS sign-ins don't share an answer, by sending events through React
 * Native's emitter. The mocks come before the require, because the module reads the system and its
 * native module while loading.
 */
import { DeviceEventEmitter, NativeModules } from 'react-native';

jest.mock('@/platform/device', () => ({ device: { system: 'ios' } }));
NativeModules.QuickPass = { loginAuth() {}, closeAuth() {}, addListener() {}, removeListeners() {} };
const { quickPass } = require('./index') as typeof import('./index');

const tell = (result: object) => DeviceEventEmitter.emit('QuickPass', { result });

test('on iOS an answer goes to the latest call alone, or the number would be registered twice', async () => {
  const unanswered = quickPass.loginAuth('', '');
  const answered = quickPass.loginAuth('', '');
  // This code settles nothing, so the second call keeps waiting for the token.
  tell({ resultCode: '200010' });
  tell({ resultCode: '103000', token: 'abc' });
  expect(await Promise.all([unanswered, answered])).toEqual([{ kind: 'left' }, { kind: 'token', token: 'abc' }]);
});
