/** Browsers go on with the screen off. */
export const stayAwake = () => () => {};
