/** Browsers keep what is picked in memory. */
export const removeLeft = async () => {};
