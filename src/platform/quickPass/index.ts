/*
 * Signs in by the phone's own number through a native module whose interface differs by system.
 * Android answers each call through its callback with a text, which read and resultOf turn into a
 * result. On iOS loginAuth returns nothing and the outcome arrives as 'QuickPass' events, so
 * loginOnIos listens until one of them settles the call. At most one of the two module constants
 * is set; with neither, prefetch gives false and loginAuth a failure.
 */
import { NativeEventEmitter, NativeModules } from 'react-native';
import { device } from '@/platform/device';
import type { QuickPass, QuickPassResult } from './types';

interface Reply {
  resultCode?: string;
  token?: string;
  desc?: string;
}

interface AndroidModule {
  initialize(): void;
  getPhone(appId: string, appKey: string, callback: (reply: string) => void): void;
  loginAuth(appId: string, appKey: string, callback: (reply: string) => void): void;
}

interface IosModule {
  initialize(): void;
  getPhone(callback: (code: string, reply?: Reply) => void): void;
  loginAuth(): void;
  closeAuth(): void;
  /** Called by React Native's emitter. */
  addListener(event: string): void;
  removeListeners(count: number): void;
}

const succeeded = '103000';
const userLeft = '200020';

const isIos = device.system === 'ios';
/** Missing in builds without the carriers' SDK. */
const android: AndroidModule | undefined = isIos ? undefined : NativeModules.QuickPass;
const ios: IosModule | undefined = isIos ? NativeModules.QuickPass : undefined;

/**
 * Never throws: an empty text or a JSON null becomes an empty reply, and a text that isn't JSON
 * becomes the description, so it still reaches the caller.
 */
function read(reply: string): Reply {
  try {
    return JSON.parse(reply || '{}') ?? {};
  } catch {
    return { desc: reply };
  }
}

function resultOf(reply: string): QuickPassResult {
  if (reply === 'otherPhone') return { kind: 'otherPhone' };
  const { resultCode, token, desc = '' } = read(reply);
  // A success code without a token isn't enough and falls through to 'failed', with an empty desc
  // if none was given.
  if (resultCode === succeeded && token) return { kind: 'token', token };
  return resultCode === userLeft ? { kind: 'left' } : { kind: 'failed', desc };
}

/** Every listener hears every answer, so a new call ends an unanswered one. Else both would register the number. */
let endEarlier = () => {};

/** On iOS the page stays open until it is closed here, and what the carrier can't verify stays on it. */
function loginOnIos(module: IosModule): Promise<QuickPassResult> {
  // Settles the previous call as 'left' and removes its listener before the new one is added. If
  // that call has already ended, this changes nothing.
  endEarlier();
  return new Promise((resolve) => {
    // Listens before the page opens, so that no early answer is lost. Other results, such as an
    // error code, leave the promise pending while the user is still on the page.
    const events = new NativeEventEmitter(module).addListener('QuickPass', (event: { result?: Reply | string }) => {
      const { result } = event;
      if (result === 'dismiss' || result === 'otherPhone') {
        module.closeAuth();
        end({ kind: result === 'dismiss' ? 'left' : 'otherPhone' });
      } else if (typeof result === 'object' && result.resultCode === succeeded && result.token)
        end({ kind: 'token', token: result.token });
    });
    // Removing the listener keeps later events from a finished call; a second resolve would have
    // no effect.
    const end = (outcome: QuickPassResult) => {
      events.remove();
      resolve(outcome);
    };
    endEarlier = () => end({ kind: 'left' });
    module.loginAuth();
  });
}

export const quickPass: QuickPass = {
  // Does nothing where the module is missing.
  initialize: () => (android ?? ios)?.initialize(),
  prefetch: (appId, appKey) =>
    new Promise((resolve) => {
      if (android)
        android.getPhone(appId, appKey, (reply) => {
          const { resultCode, desc } = read(reply);
          // The systems tell success differently: here a description must merely be present, while
          // on iOS it must read 'success'.
          resolve(resultCode === succeeded && Boolean(desc));
        });
      else if (ios) ios.getPhone((code, reply) => resolve(code === succeeded && reply?.desc === 'success'));
      else resolve(false);
    }),
  loginAuth: async (appId, appKey) => {
    if (ios) return loginOnIos(ios);
    if (android) return new Promise((resolve) => android.loginAuth(appId, appKey, (reply) => resolve(resultOf(reply))));
    return { kind: 'failed', desc: '本机不支持一键登录' };
  },
};
