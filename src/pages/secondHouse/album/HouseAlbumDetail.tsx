/*
 * Shows one medium large, opens it in the image preview or the video player, and deletes, moves or
 * downloads it or makes it the cover. The route carries the medium and the rights worked out by
 * the list, so the screen can draw before the albums have loaded; `useAlbumPlace` then supplies
 * its current category, its cover state and the photos to page through. Moving and setting the
 * cover write first and, on success, pass the new place to `show`, so that title, tag and buttons
 * follow at once. Deleting leaves the screen.
 */
import { Image } from 'expo-image';
import CirclePlay from 'lucide-react-native/icons/circle-play';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Toast } from '@/api/toast';
import { toUri } from '@/api/value/toUri';
import { AlbumTypeSheet } from '@/components/media/AlbumTypeSheet';
import { downloadFile, mediaEndingOf } from '@/components/media/downloadFile';
import { type ImagePreviewHandle, ImagePreviewModal } from '@/components/media/ImagePreviewModal';
import { type VideoPlayerHandle, VideoPlayerModal } from '@/components/media/video/VideoPlayerModal';
import { categoriesOf, kindNames } from '@/components/record/house/detail/media/houseMedia';
import { Header } from '@/components/ui/screen/Header';
import { useLeave } from '@/components/ui/screen/leave/useLeave';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';
import { useWrite } from '@/store/useWrite';
import { AlbumActionBar } from './AlbumActionBar';
import { useAlbumPlace } from './useAlbum';
import { useAlbumChange } from './useAlbumChange';

/** One photo or video of an album, with what the user may do with it. */
export function HouseAlbumDetail({ route, navigation }: ScreenProps<'HouseAlbumDetail'>) {
  // What is left in `rights` includes `isEdit`, `isDownLoad` and `disabled`, which decide the
  // actions below; they are not worked out again here.
  const { secondHouseNo, residentialQuarterNo = '', type, uid, src, cover, ...rights } = route.params;
  const { photos, activeKey, isHome, show } = useAlbumPlace(route.params);
  const [moving, setMoving] = useState(false);
  const [saving, setSaving] = useState(false);
  const preview = useRef<ImagePreviewHandle>(null);
  const player = useRef<VideoPlayerHandle>(null);
  const { write } = useWrite();
  const change = useAlbumChange(route.params)[type];
  const { leave } = useLeave();

  // A video is shown by its cover image, or by its own address if it has none; a photo always by
  // `src`. `makeCover` saves the same value as the cover.
  const picture = (type === 'video' && cover) || src;
  const kind = kindNames[type];
  const types = categoriesOf(secondHouseNo);
  // If no category has this key, the title goes without the brackets.
  const category = (type === 'photo' ? types.imageTypes : types.videoTypes).find(({ key }) => key === activeKey);
  const title = `${secondHouseNo ? '二手房' : '小区'}${kind}${category ? `(${category.label})` : ''}`;

  const open = () => {
    if (type === 'video') return player.current?.show(src, cover && toUri(cover, 'common').uri);
    // Until the albums have loaded `photos` is empty, and the preview gets this photo alone. The
    // start index must not be negative: with a, b and c loaded, b opens at 1, while a photo not
    // among them gives -1, raised to 0.
    const all = photos.length ? photos : [src];
    preview.current?.show(
      all.map((one) => toUri(one, 'common').uri),
      Math.max(0, all.indexOf(src)),
    );
  };
  const remove = () =>
    change(
      { operationType: 3, uids: [uid] },
      {
        ask: { message: `确认删除当前${kind}？`, okText: '删除' },
        // Leaving waits for the write to succeed; after a failure the medium is still there to be
        // shown.
        success() {
          Toast.show('操作成功');
          leave(navigation.goBack);
        },
      },
    );
  const makeCover = () => {
    const ending = {
      ask: { title: '设为封面', message: `确认设置当前${kind}为封面？`, okText: '设置' },
      final: (ok: boolean) => ok && show({ isHome: true }),
    };
    // A listing takes its cover as a field with a flag, a community as a list of one address
    // through a request of its own; the question and the ending are shared.
    if (secondHouseNo)
      write({
        fetchName: 'updateSecondHouse',
        params: { secondHouseNo, homePage: picture, homePageFlag: 1 },
        ...ending,
      });
    else write({ fetchName: 'communityHomePage', params: { residentialQuarterNo, src: [picture] }, ...ending });
  };
  const move = (id: string) => {
    setMoving(false);
    // Needs both categories: `oldId` is where the medium stands now, `id` where it goes. Only on
    // success does the new `activeKey` reach the title and the sheet.
    change(
      { operationType: 2, id, oldId: activeKey, transfer: [uid] },
      { final: (ok) => ok && show({ activeKey: id }) },
    );
  };
  const download = async () => {
    if (!src) return Toast.show('文件不存在');
    // While this is set, the bar gets no `download`, so a second press can't start the same
    // download again.
    setSaving(true);
    Toast.show('下载中..');
    const file = type === 'photo' ? toUri(src, '/no-tesmora-com').uri : src;
    await downloadFile(file, { ending: mediaEndingOf(src, type), done: '下载完成' });
    setSaving(false);
  };

  return (
    <Page backgroundColor={colors.bg}>
      <Header title={title} goBack={navigation.goBack} />
      <View style={styles.body}>
        <Touch accessibilityLabel={`打开${kind}`} pressedOpacity={1} style={styles.body} onPress={open}>
          <Image
            source={picture ? toUri(picture, 'common') : require('@/asset/img/record/house.svg')}
            contentFit="contain"
            style={styles.picture}
          />
          {type === 'video' && (
            <View style={styles.veil}>
              <CirclePlay size={60} strokeWidth={1} color={colors.cf} />
            </View>
          )}
        </Touch>
        {isHome && (
          <Txt size={12} color="cf" style={styles.tag}>
            封面图
          </Txt>
        )}
        {!rights.disabled && (
          <AlbumActionBar
            isHome={isHome}
            remove={rights.isEdit ? remove : undefined}
            download={rights.isDownLoad && !saving ? download : undefined}
            move={rights.isEdit ? () => setMoving(true) : undefined}
            makeCover={isHome ? undefined : makeCover}
          />
        )}
      </View>
      <AlbumTypeSheet
        types={types}
        type={type}
        activeKey={activeKey}
        visible={moving}
        handleToggle={move}
        onClose={setMoving}
      />
      <ImagePreviewModal ref={preview} />
      <VideoPlayerModal ref={player} />
    </Page>
  );
}

const styles = StyleSheet.create({
  body: { flex: 1 },
  picture: { flex: 1, pointerEvents: 'none' },
  veil: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.3)',
    pointerEvents: 'none',
  },
  tag: {
    position: 'absolute',
    top: 20,
    left: 0,
    paddingHorizontal: 10,
    lineHeight: 24,
    borderTopRightRadius: 12,
    borderBottomRightRadius: 12,
    overflow: 'hidden',
    backgroundColor: colors.primary,
  },
});
