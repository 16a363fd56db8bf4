import { addEventListener } from '@react-native-community/netinfo';
import type { OnNetwork } from './types';

export const onNetwork: OnNetwork = (listener) =>
  addEventListener((state) => listener((state.type === 'cellular' && state.details.cellularGeneration) || state.type));
