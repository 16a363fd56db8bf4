import { addEventListener, configure } from '@react-native-community/netinfo';
import type { OnNetwork } from './types';

// iPhones would keep asking an address of Google's whether the network is there; China doesn't let them through.
configure({ reachabilityShouldRun: () => false });

export const onNetwork: OnNetwork = (listener) =>
  addEventListener((state) => listener((state.type === 'cellular' && state.details.cellularGeneration) || state.type));
