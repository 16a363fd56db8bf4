import type { addEventListener, NetInfoState } from '@react-native-community/netinfo';

type Listener = (state: { type: string; isConnected: boolean | null }) => void;

/** The kind of network that the app has first been connected to. */
let first: string | undefined;

/**
 * The messaging library takes the network for "online" until it hears another name, and then rebuilds its connection: with
 * the names that phones give, it would do so at every start, and tell old messages as new ones.
 */
export const networkMonitor = (network: { addEventListener: typeof addEventListener }) => ({
  addEventListener: (listener: Listener) =>
    network.addEventListener(({ type, isConnected }: NetInfoState) => {
      if (isConnected) first ??= type;
      listener({ type: isConnected && type === first ? 'online' : type, isConnected });
    }),
});
