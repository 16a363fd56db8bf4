/*
 * Sends added, moved and deleted photos or videos to the request that fits the album's owner. A
 * `secondHouseNo` decides for the listing even if a community is given too, as the upload bar
 * does; only without one does the write go to the community.
 */
import type { PhotoChange, VideoChange } from '@/api/record/house/album';
import { useWrite, type WriteOptions } from '@/store/useWrite';
import type { AlbumOwner } from '../routes';

/**
 * The four requests below share these options, so the type is taken from one of them.
 */
type Ending = Pick<WriteOptions<'uploadCommunityPhoto'>, 'ask' | 'record' | 'success' | 'final'>;

/** Writes to the albums of a listing or of a community. */
export function useAlbumChange({ secondHouseNo: shNo, residentialQuarterNo = '' }: AlbumOwner) {
  const { write } = useWrite();
  return {
    photo(change: PhotoChange, ending?: Ending) {
      if (shNo) write({ fetchName: 'uploadSecondHousePhoto', params: { shNo, ...change }, ...ending });
      else write({ fetchName: 'uploadCommunityPhoto', params: { residentialQuarterNo, ...change }, ...ending });
    },
    video(change: VideoChange, ending?: Ending) {
      if (shNo) write({ fetchName: 'uploadSecondHouseVideo', params: { shNo, ...change }, ...ending });
      else write({ fetchName: 'uploadCommunityVideo', params: { residentialQuarterNo, ...change }, ...ending });
    },
  };
}
