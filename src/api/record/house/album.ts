/** One category of a house's photos or videos. */
export interface AlbumGroup {
  /** A dictionary id. */
  id: string;
  name?: string;
  imageInfo?: AlbumMedia[];
}

export interface AlbumMedia {
  uid: string;
  /** The photo, or the video's file. */
  src: string;
  /** Only videos have a cover and a duration. */
  cover?: string;
  duration?: number;
  /** In milliseconds. */
  createTime?: number;
  creator?: string;
  creatorName?: string;
  /** Set where a new listing takes over the pictures of its layout. */
  isShow?: true;
}

/** 1 adds files by their addresses, 2 moves them to another category, 3 deletes them. The backend sets their `uid`. */
export type AlbumChange<Added> =
  | ({ operationType: 1; id: string } & Added)
  | { operationType: 2; id: string; oldId: string; transfer: string[] }
  | { operationType: 3; uids: string[] };

export type PhotoChange = AlbumChange<{ src: string[] }>;
export type VideoChange = AlbumChange<{ videos: Pick<AlbumMedia, 'cover' | 'duration' | 'src'>[] }>;
