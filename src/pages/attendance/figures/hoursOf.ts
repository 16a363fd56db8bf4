/** Minutes as hours, to one decimal. */
export const hoursOf = (minutes = 0) => Number((minutes / 60).toFixed(1));
