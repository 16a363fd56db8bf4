/** Hears the system's back button, the newest listener first, until one answers that it dealt with the press. */
export type OnBackPress = (listener: () => boolean) => () => void;
