import type { AlbumMedia } from '@/api/record/house/album';

export interface FilledGroup {
  id: string;
  name?: string;
  imageInfo: AlbumMedia[];
}

/** One row of the list: the title of a group, or two of its media. */
export interface AlbumRow {
  group: FilledGroup;
  /** Missing in the row of the title. */
  media?: AlbumMedia[];
  /** From the start of the list. */
  offset: number;
  length: number;
}

export const titleHeight = 40;
/** Below a picture: who has uploaded it, and when. */
const footHeight = 50;
/** Between two groups. */
const gap = 10;

/** The rows of an album whose pictures are drawn `cardHeight` high. */
export function albumRows(groups: readonly FilledGroup[], cardHeight: number): AlbumRow[] {
  const rows: AlbumRow[] = [];
  let offset = 0;
  const add = (row: Pick<AlbumRow, 'group' | 'media' | 'length'>) => {
    rows.push({ ...row, offset });
    offset += row.length;
  };
  for (const group of groups) {
    const { imageInfo } = group;
    add({ group, length: titleHeight });
    for (let i = 0; i < imageInfo.length; i += 2) {
      const isLast = i + 2 >= imageInfo.length;
      add({ group, media: imageInfo.slice(i, i + 2), length: cardHeight + footHeight + (isLast ? gap : 0) });
    }
  }
  return rows;
}
