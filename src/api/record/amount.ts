/** A number: the backend sends it as a number or as text, and forms send it as it was typed. */
export type Amount = number | string;
