/** Calls back with the kind of network ("wifi", …) or, on mobile data, its generation where known ("4g"). */
export type OnNetwork = (listener: (netType: string) => void) => () => void;
