/** Repeats a task also while the app is in the background, as far as the system lets it run; answers how to stop. */
export type Repeat = (task: () => void, every: number) => () => void;
