/*
 * Shows one photo or video of a viewing and lets the user view, download, delete or re-tag it.
 * Everything shown comes from the route params; only the tag is copied into state, since a move
 * can change it while the screen stays open. That tag also decides whether the file is treated as
 * a video, which in turn picks the viewer, the download address and the actions on offer. Deleting
 * and moving share one `write` and one request name, told apart by `operationType`, and a
 * successful delete leaves the screen.
 */
import dayjs from 'dayjs';
import { Image } from 'expo-image';
import CirclePlay from 'lucide-react-native/icons/circle-play';
import Download from 'lucide-react-native/icons/download';
import Tag from 'lucide-react-native/icons/tag';
import Trash from 'lucide-react-native/icons/trash-2';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Toast } from '@/api/toast';
import { toUri } from '@/api/value/toUri';
import { InfoList } from '@/components/list/InfoList';
import { ActionBar } from '@/components/media/ActionBar';
import { downloadFile, mediaEndingOf } from '@/components/media/downloadFile';
import { type ImagePreviewHandle, ImagePreviewModal } from '@/components/media/ImagePreviewModal';
import { type VideoPlayerHandle, VideoPlayerModal } from '@/components/media/video/VideoPlayerModal';
import { Button } from '@/components/ui/button/Button';
import { Card } from '@/components/ui/Card';
import { Header } from '@/components/ui/screen/Header';
import { useLeave } from '@/components/ui/screen/leave/useLeave';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { Touch } from '@/components/ui/Touch';
import { TagList } from '@/components/ui/tag/TagList';
import { colors } from '@/components/ui/theme';
import { useWrite } from '@/store/useWrite';
import { whileEditable } from '../viewingWrite';
import { AttachmentKindPicker } from './AttachmentKindPicker';
import { type AttachmentKind, mediaOf } from './attachmentKinds';

/** One attachment of a viewing, with what the user may do with it. */
export function TakeAttachmentDetail({ route, navigation }: ScreenProps<'TakeAttachmentDetail'>) {
  const { lookId, uid, src, cover, time, edit, watchOrigin, tagKey, tagName } = route.params;
  // The params give only the first tag. After a move this state holds the current one, which the
  // label, `mediaOf` and the next move's `oldId` all read.
  const [kind, setKind] = useState<Pick<AttachmentKind, 'key' | 'label'>>({ key: tagKey, label: tagName });
  const [moving, setMoving] = useState(false);
  const [saving, setSaving] = useState(false);
  const preview = useRef<ImagePreviewHandle>(null);
  const player = useRef<VideoPlayerHandle>(null);
  const { write, writing } = useWrite();
  const { leave, leaving } = useLeave();
  const isVideo = mediaOf(kind) === 'video';
  // Covers the write and the leaving after it, so a deleted file can't be deleted or moved again
  // while the screen closes. Downloading has its own flag, `saving`.
  const busy = writing || leaving;

  // The file goes in `uids` here, whereas `move` sends it in `transfer` with the old and new kind.
  const remove = () =>
    write({
      ask: { title: '删除附件', message: '是否确认把该附件删除？', okText: '删除' },
      fetchName: 'takeLookAttachemnt',
      params: { lookId, operationType: 3, uids: [uid] },
      readFirst: whileEditable(lookId),
      success() {
        Toast.show('删除成功');
        leave(navigation.goBack);
      },
    });
  // The picker closes before the request starts. `oldId` is the kind held now, not the one from
  // the route: a photo opened as `idCard` and moved to `lookPhoto` sends `lookPhoto` as `oldId` on
  // its next move.
  const move = (chosen: AttachmentKind) => {
    setMoving(false);
    write({
      fetchName: 'takeLookAttachemnt',
      params: { lookId, operationType: 2, oldId: kind.key, id: chosen.key, transfer: [uid] },
      readFirst: whileEditable(lookId),
      success() {
        // Set only on success, so a failed move keeps the old tag on screen and in the next
        // request.
        setKind(chosen);
        Toast.show('切换成功');
      },
    });
  };
  const download = async () => {
    // While this is set the download action has no `onPress`, so a second tap can't start the same
    // download again.
    setSaving(true);
    // A video's `src` is used as it stands, while a photo's goes through `toUri` first. The file
    // ending is still read from the raw `src` in both cases.
    const file = isVideo ? src : toUri(src, 'common').uri;
    await downloadFile(file, { ending: mediaEndingOf(src, mediaOf(kind)), done: '已保存至相册' });
    setSaving(false);
  };

  // `edit` decides whether delete and move appear at all, while `watchOrigin` leaves the download
  // button visible but without a handler. Moving is for photos only: a video gets no handler, and
  // the picker is opened with `photosOnly`. The frame shows the cover if there is one, otherwise
  // the file itself.
  return (
    <Page backgroundColor={colors.bg}>
      <Header title="图片" goBack={navigation.goBack} />
      <ScrollView contentContainerStyle={styles.content}>
        <Card apart>
          <InfoList
            paddingTop={0}
            paddingH={0}
            infos={[
              { key: 'kind', label: '标签', renderValue: <TagList tags={[kind.label]} /> },
              { key: 'time', label: '时间', value: time && dayjs(time).format('YYYY-MM-DD HH:mm:ss') },
              // The backend doesn't tell it yet.
              { key: 'size', label: '文件大小' },
            ]}
          />
        </Card>
        <View style={styles.frame}>
          <Image source={toUri(cover || src, 'middle')} contentFit="contain" style={StyleSheet.absoluteFill} />
          {isVideo && (
            <Touch
              accessibilityLabel="播放视频"
              style={styles.veil}
              onPress={() => player.current?.show(src, cover && toUri(cover, 'common').uri)}
            >
              <CirclePlay size={60} strokeWidth={1} color={colors.cf} />
            </Touch>
          )}
        </View>
        {!isVideo && watchOrigin && (
          <Button
            label="查看原图"
            kind="light"
            size="small"
            style={styles.origin}
            onPress={() => preview.current?.show([toUri(src, 'common').uri])}
          />
        )}
      </ScrollView>
      <ActionBar
        actions={[
          edit && { icon: Trash, label: '删除', onPress: busy ? undefined : remove },
          { icon: Download, label: '下载', onPress: watchOrigin && !saving ? download : undefined },
          edit && { icon: Tag, label: '切换标签', onPress: isVideo || busy ? undefined : () => setMoving(true) },
        ]}
      />
      <AttachmentKindPicker
        visible={moving}
        title="选择切换类型"
        photosOnly
        onClose={() => setMoving(false)}
        onConfirm={move}
      />
      <ImagePreviewModal ref={preview} />
      <VideoPlayerModal ref={player} />
    </Page>
  );
}

const styles = StyleSheet.create({
  content: { paddingTop: 10, paddingBottom: 100 },
  frame: { height: 256, backgroundColor: colors.cf },
  veil: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.3)',
  },
  origin: { alignSelf: 'center', marginTop: 16, paddingHorizontal: 20 },
});
