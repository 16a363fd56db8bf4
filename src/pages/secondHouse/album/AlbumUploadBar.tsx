/*
 * Offers the button that adds media to an album and carries the upload through two dialogs in
 * turn. Pressing it opens the type chooser, whose confirmed choice holds the picked files and
 * their category; that choice then feeds the upload dialog. Once files are stored, `register`
 * writes them to the album through `useAlbumChange`, as photos or as videos.
 */
import Upload from 'lucide-react-native/icons/upload';
import { useState } from 'react';
import { BatchUploadModal } from '@/components/media/upload/BatchUploadModal';
import { HouseListFooter } from '@/components/record/house/HouseListFooter';
import { colors } from '@/components/ui/theme';
import type { AlbumOwner } from '../routes';
import { type UploadChoice, UploadTypeModal } from './UploadTypeModal';
import { useAlbumChange } from './useAlbumChange';

/** Adds photos or videos to an album; of a listing, `residentialQuarterNo` is its community once that is known. */
export function AlbumUploadBar(owner: AlbumOwner) {
  const change = useAlbumChange(owner);
  const [choosing, setChoosing] = useState(false);
  // The last confirmed choice, kept when the upload dialog closes: `uploading` alone hides the
  // dialog, which stays mounted with its files.
  const [batch, setBatch] = useState<UploadChoice>();
  const [uploading, setUploading] = useState(false);

  return (
    <>
      <HouseListFooter
        guide="album"
        addText="上传"
        addIcon={<Upload size={16} color={colors.cf} />}
        onAdd={() => setChoosing(true)}
      />
      <UploadTypeModal
        {...owner}
        visible={choosing}
        onClose={() => setChoosing(false)}
        onConfirm={(choice) => {
          setChoosing(false);
          setBatch(choice);
          setUploading(true);
        }}
      />
      {batch && (
        <BatchUploadModal
          visible={uploading}
          files={batch.files}
          kind={batch.kind}
          label={batch.label}
          register={(stored, done) => {
            // The dialog tells how it ended.
            const ending = { record: stored[0]?.uri, success: () => {}, final: done };
            // Operation 1 adds to the category `id`; the detail screen uses 2 to move and 3 to
            // delete.
            const add = { operationType: 1, id: batch.id } as const;
            if (batch.kind === 'photo')
              change.photo({ ...add, src: stored.flatMap(({ imageUrl }) => imageUrl ?? []) }, ending);
            else
              change.video(
                {
                  ...add,
                  videos: stored.map(({ imageUrl, duration, videoUrl = '' }) => ({
                    cover: imageUrl,
                    duration,
                    src: videoUrl,
                  })),
                },
                ending,
              );
          }}
          onClose={setUploading}
        />
      )}
    </>
  );
}
