/*
 * Leads through an upload in three steps: choose a kind, pick files of that kind, then upload them
 * and register the result with the viewing. `begin` links the first two steps and fills `batch`,
 * which the upload dialog works from. The dialog calls `register` with the stored files and learns
 * through `done` how that ended.
 */
import Upload from 'lucide-react-native/icons/upload';
import { useState } from 'react';
import { BatchUploadModal } from '@/components/media/upload/BatchUploadModal';
import type { UploadFileItem } from '@/components/media/upload/uploadItem';
import { useBatchPick } from '@/components/media/upload/useBatchPick';
import { HeaderAction } from '@/components/ui/screen/HeaderAction';
import type { PickedFile } from '@/platform/files/types';
import { useWrite } from '@/store/useWrite';
import { whileEditable } from '../viewingWrite';
import { AttachmentKindPicker } from './AttachmentKindPicker';
import { type AttachmentKind, mediaOf } from './attachmentKinds';

/**
 * Kind and files are kept together, so the files are registered under the kind they were picked
 * for.
 */
interface Batch {
  kind: AttachmentKind;
  files: readonly PickedFile[];
}

interface AttachmentUploadProps {
  lookId: string;
  /** Nothing can be added any more. What is being uploaded still tells how that ended. */
  closed: boolean;
}

/**
 * The limit for one pick, not for the viewing as a whole.
 */
const most = 9;

/** Adds pictures or videos of one kind to a viewing. */
export function AttachmentUpload({ lookId, closed }: AttachmentUploadProps) {
  const [choosing, setChoosing] = useState(false);
  const { picking, pick } = useBatchPick(choosing);
  const [batch, setBatch] = useState<Batch>();
  // Kept apart from `batch`, so closing the dialog only hides it and its files and kind stay in
  // place.
  const [uploading, setUploading] = useState(false);
  const { write } = useWrite();

  const begin = async (kind: AttachmentKind) => {
    const picked = await pick({ kind: mediaOf(kind), limit: most });
    // Without picked files the choice of a kind stays open, and the user can try again.
    if (!picked) return;
    setChoosing(false);
    setBatch({ kind, files: picked });
    setUploading(true);
  };
  // Tells the server about files that are already stored; it uploads nothing itself.
  const register = (
    { key }: AttachmentKind,
    stored: UploadFileItem[],
    done: (ok: boolean, isUnanswered?: boolean) => void,
  ) => {
    const add = { lookId, operationType: 1, id: key } as const;
    // Shared by both requests. `final` passes the outcome on to the dialog, so `done` must stay
    // wired here, or the dialog wouldn't hear of it.
    const batch = {
      record: stored[0]?.uri,
      readFirst: whileEditable(lookId),
      // The dialog tells how it ended.
      success: () => {},
      final: done,
    };
    // Photos go as a plain list of addresses, and one without an address is left out. Videos keep
    // one entry per file, with cover and duration, even where the video's address is missing.
    if (mediaOf({ key }) === 'photo')
      write({
        fetchName: 'takeLookAttachemnt',
        params: { ...add, src: stored.flatMap(({ imageUrl }) => imageUrl ?? []) },
        ...batch,
      });
    else
      write({
        fetchName: 'takeLookVideo',
        params: {
          ...add,
          imageInfo: stored.map(({ imageUrl, duration, videoUrl = '' }) => ({
            cover: imageUrl,
            duration,
            src: videoUrl,
          })),
        },
        ...batch,
      });
  };

  return (
    <>
      {!closed && <HeaderAction icon={Upload} label="上传" hiddenLabel onPress={() => setChoosing(true)} />}
      <AttachmentKindPicker
        visible={choosing}
        title="选择上传类型"
        hint="只能选择一个类型"
        busy={picking}
        onClose={() => setChoosing(false)}
        onConfirm={begin}
      />
      {batch && (
        <BatchUploadModal
          visible={uploading}
          onClose={setUploading}
          files={batch.files}
          kind={mediaOf(batch.kind)}
          label={batch.kind.label}
          register={(stored, done) => register(batch.kind, stored, done)}
        />
      )}
    </>
  );
}
