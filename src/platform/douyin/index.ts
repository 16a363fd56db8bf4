import { NativeModules } from 'react-native';
import type { DouyinModule } from './types';

/** Missing in builds without Douyin's SDK. */
export const douyinModule: DouyinModule | undefined = NativeModules.DouyinSDK ?? undefined;
