/** The house of the logo, in a square of 60. */
export const houseOutline =
  'M26.3 3.8a6 6 0 0 1 7.4 0L53.2 19.2A7.5 7.5 0 0 1 56 25.1V47a9 9 0 0 1-9 9H13a9 9 0 0 1-9-9V25.1a7.5 7.5 0 0 1 2.8-5.9Z';
