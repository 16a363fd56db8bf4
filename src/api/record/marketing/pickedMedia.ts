/** A picture or video chosen from the album of a house. */
export interface PickedMedia {
  /** The category of the album that it stands in. */
  label: string;
  uri: string;
  type: 'image' | 'video';
}
