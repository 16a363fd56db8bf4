import Images from 'lucide-react-native/icons/images';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import type { PickedMedia } from '@/api/record/marketing/pickedMedia';
import { Toast } from '@/api/toast';
import { douyinSdk } from '@/components/share/douyinSdk';
import type { SharePayload } from '@/components/share/SharePayload';
import { douyinTexts } from '@/components/share/shareTo';
import { Button } from '@/components/ui/button/Button';
import { FootBar } from '@/components/ui/screen/FootBar';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors, spacings } from '@/components/ui/theme';
import { device } from '@/platform/device';
import { permissions } from '@/platform/permissions';
import { useAppInfo } from '@/store/useAppInfo';
import { offerSettings } from '@/store/useConfirm';
import { removeCopies } from './copyToPhone';
import { MediaDownloader } from './MediaDownloader';

interface DouyinPublishBarProps {
  type: PickedMedia['type'];
  selected: readonly PickedMedia[];
  /** The house that the media show. */
  shareInfo: SharePayload;
  /** Hands the chosen media to another screen; without it they are published. */
  onConfirm?(): void;
}

interface Publication {
  medias: readonly PickedMedia[];
  /** Publishes all pictures as one post, in which people swipe from one to the next. */
  isAlbum: boolean;
}

/** The most pictures that Douyin takes at once. */
const mostPictures = 12;

/** Publishes what is chosen from the album of a house to Douyin. */
export function DouyinPublishBar({ type, selected, shareInfo, onConfirm }: DouyinPublishBarProps) {
  const employeeId = useAppInfo(({ eId }) => eId);
  const [asking, setAsking] = useState(false);
  const [publication, setPublication] = useState<Publication>();
  const disabled = !selected.length || asking || Boolean(publication);

  const start = async (isAlbum: boolean) => {
    setAsking(true);
    const allowed = await mayUseAlbum();
    setAsking(false);
    if (!allowed) return offerSettings('请授权相册权限(全部)');
    if (type === 'image' && selected.length > mostPictures) return Toast.show('最多选择12张图片，请检查');
    setPublication({ medias: selected, isAlbum });
  };
  const publish = (medias: string[]) => {
    setPublication(undefined);
    const post = { ...douyinTexts(shareInfo, employeeId), medias, mediaType: type, isAlbum: publication?.isAlbum };
    douyinSdk.publish(post, () => removeCopies(medias));
  };

  return (
    <FootBar style={styles.bar}>
      {type === 'image' && !onConfirm && (
        <Touch disabled={disabled} style={[styles.album, disabled && styles.disabled]} onPress={() => start(true)}>
          <Images size={18} color={colors.c6} />
          <Txt size={12} color="c6">
            发图集
          </Txt>
        </Touch>
      )}
      <Button
        square
        label={onConfirm ? '确认' : `发抖音${selected.length ? `(已选${selected.length}张)` : ''}`}
        disabled={disabled}
        style={styles.main}
        onPress={onConfirm ?? (() => start(false))}
      />
      {publication && (
        <MediaDownloader medias={publication.medias} readyToShare={publish} onClose={() => setPublication(undefined)} />
      )}
    </FootBar>
  );
}

/** On iOS Douyin reads from the album, on Android from the app's own directory, which needs no permission. */
async function mayUseAlbum() {
  if (device.system !== 'ios') return true;
  const [allowed = false] = await permissions.request(['allPhotos']);
  return allowed;
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    gap: 16,
    paddingHorizontal: spacings.page,
    paddingVertical: 12,
  },
  album: { alignItems: 'center', justifyContent: 'center', gap: 2 },
  disabled: { opacity: 0.5 },
  main: { flex: 1 },
});
