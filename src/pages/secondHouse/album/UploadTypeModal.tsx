/*
 * Lets the user choose a category and then pick files for it, and hands both to the caller as one
 * `UploadChoice`. The category for a community's layouts takes another way: the chooser closes, a
 * layout is picked from the community, and its pictures are written to the album right here,
 * without `onConfirm`. The two dialogs are siblings, so the second can stay open when the first is
 * gone.
 */
import { useState } from 'react';
import { type AlbumCategory, communityLayout, layoutPhotos } from '@/api/record/house/albumMediaTypes';
import { Toast } from '@/api/toast';
import { CategoryCard } from '@/components/media/CategoryCard';
import { useBatchPick } from '@/components/media/upload/useBatchPick';
import { RoomLayoutPickerModal } from '@/components/record/community/RoomLayoutPickerModal';
import { layoutPictures } from '@/components/record/house/building/layoutTexts';
import { categoriesOf, kindNames, type MediaKind } from '@/components/record/house/detail/media/houseMedia';
import { Overlay } from '@/components/ui/dialog/Overlay';
import { useKeptState } from '@/components/ui/dialog/useKeptState';
import type { PickedFile } from '@/platform/files/types';
import type { AlbumOwner } from '../routes';
import { useAlbumChange } from './useAlbumChange';

export interface UploadChoice {
  files: readonly PickedFile[];
  kind: MediaKind;
  /** Id of the album's category. */
  id: string;
  label: string;
}

interface UploadTypeModalProps extends AlbumOwner {
  visible: boolean;
  onClose(): void;
  onConfirm(choice: UploadChoice): void;
}

/** Asks what is to be uploaded, and then for the files. A listing can also take the pictures of its community's layouts. */
export function UploadTypeModal({ visible, onClose, onConfirm, ...owner }: UploadTypeModalProps) {
  const { residentialQuarterNo } = owner;
  const change = useAlbumChange(owner);
  const [copying, setCopying] = useState(false);
  const choice = useBatchPick(visible);

  return (
    <>
      <Overlay visible={visible} modal onClose={onClose}>
        <TypeCard
          {...owner}
          {...choice}
          onClose={onClose}
          onConfirm={onConfirm}
          onCopy={() => {
            onClose();
            setCopying(true);
          }}
        />
      </Overlay>
      {residentialQuarterNo && (
        <RoomLayoutPickerModal
          residentialQuarterNo={residentialQuarterNo}
          title="选择户型"
          visible={copying}
          onClose={() => setCopying(false)}
          onConfirm={(layout) => {
            setCopying(false);
            const src = layoutPictures(layout);
            if (!src.length) return Toast.show('暂无户型图');
            // The pictures go under `layoutPhotos`; `communityLayout` only stands for the way to
            // get them and is not written as a category.
            change.photo({ operationType: 1, id: layoutPhotos, src });
          }}
        />
      )}
    </>
  );
}

type TypeCardProps = Omit<UploadTypeModalProps, 'visible'> & ReturnType<typeof useBatchPick> & { onCopy(): void };

/** A component of its own, so that each opening starts with the first choice. */
function TypeCard({ secondHouseNo, residentialQuarterNo, picking, pick, ...props }: TypeCardProps) {
  const { onClose, onConfirm, onCopy } = props;
  const { videoTypes, imageTypes, specialTypes } = categoriesOf(secondHouseNo);
  // Without a known community there are no layouts to choose from, so that one entry is left out,
  // just as the picker above isn't rendered then.
  const photoTypes = (specialTypes ?? imageTypes).filter(({ key }) => key !== communityLayout || residentialQuarterNo);
  // A listing starts with the first video category, a community with the second. If that entry
  // doesn't exist, nothing is chosen and `confirm` returns at once.
  const usual = secondHouseNo ? videoTypes[0] : videoTypes[1];
  const [chosen, setChosen] = useKeptState<AlbumCategory | undefined>('chosen', usual);

  const confirm = async () => {
    if (!chosen) return;
    if (chosen.key === communityLayout) return onCopy();
    // Compared by identity, not by key: `chosen` must be the very object from `videoTypes`, as an
    // equal copy would be uploaded as a photo.
    const kind = videoTypes.includes(chosen) ? 'video' : 'photo';
    const picked = await pick({ kind, limit: 0 });
    // If nothing was picked, `onConfirm` isn't called and the chooser stays open.
    if (picked) onConfirm({ files: picked, kind, id: chosen.key, label: chosen.label });
  };

  return (
    <CategoryCard
      title="选择上传类型"
      hint="只能选择一个类型"
      groups={[
        { label: kindNames.video, categories: videoTypes },
        { label: kindNames.photo, categories: photoTypes },
      ]}
      activeKey={chosen?.key}
      setActive={setChosen}
      busy={picking}
      onClose={onClose}
      onConfirm={confirm}
    />
  );
}
