/** One choice of a picker, and one entry of the backend's dictionary. */
export interface OptionItem {
  id: string;
  name: string;
}
