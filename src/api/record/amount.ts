/** A number: the backend answers it as such or as text, and forms send it as it was typed. */
export type Amount = number | string;
