/*
 * Changes an album that is held as JSON text of groups of media. changedAlbum takes deleted or
 * moved media out of their groups, appends moved and new ones to the group that the change names,
 * and returns the new text, which the caller has to store.
 */
import type { AlbumGroup, AlbumMedia, PhotoChange, VideoChange } from '@/api/record/house/album';
import { readList } from '@/api/value/readJson';
import type { Employee, Firm } from '../../firm';
import { dictionaryName } from '../setting/dictionary';

/** The text of an album after media were added to it, moved within it or deleted from it. */
export function changedAlbum(
  text: string | undefined,
  change: PhotoChange | VideoChange,
  { employeeId, name }: Employee,
  firm: Firm,
): string {
  const groups = readList<AlbumGroup>(text);
  const transfer = change.operationType === 2 ? change.transfer : [];
  // A move is a removal and an append, so a medium moved within its own group ends up last there.
  const gone = change.operationType === 3 ? change.uids : transfer;
  const moved = mediaIn(groups).filter(({ uid }) => transfer.includes(uid));
  const fresh = change.operationType === 1 ? sent(change) : [];
  const added = fresh.map(
    (about): AlbumMedia => ({
      ...about,
      uid: firm.newId('MD'),
      createTime: Date.now(),
      creator: employeeId,
      creatorName: name,
    }),
  );
  const kept = groups.map((group) => ({
    ...group,
    imageInfo: (group.imageInfo ?? []).filter(({ uid }) => !gone.includes(uid)),
  }));
  if (change.operationType === 3) return JSON.stringify(kept);
  const { id } = change;
  // A target group that is missing is created here; deletions have already returned and never
  // create one.
  if (!kept.some((group) => group.id === id)) kept.push({ id, name: dictionaryName(id, firm)?.name, imageInfo: [] });
  return JSON.stringify(
    kept.map((group) => (group.id === id ? { ...group, imageInfo: [...group.imageInfo, ...moved, ...added] } : group)),
  );
}

/**
 * Photos come as bare sources, videos as objects whose source may be missing.
 */
const sent = (change: Extract<PhotoChange | VideoChange, { operationType: 1 }>) =>
  'src' in change
    ? change.src.map((src) => ({ src }))
    : change.videos.map((video) => ({ ...video, src: video.src ?? '' }));

export const mediaIn = (groups: AlbumGroup[]): AlbumMedia[] => groups.flatMap(({ imageInfo = [] }) => imageInfo);
