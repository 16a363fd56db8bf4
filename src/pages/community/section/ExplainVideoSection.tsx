/*
 * Shows a community's videos as a horizontal strip, plays the one that is touched, and lets users
 * add or delete some. The list is read from explainInfo on each render and no copy is kept here,
 * so a change shows once the parent passes a new explainInfo. Adding takes two steps: pick
 * collects the files and opens the upload modal, then the modal calls register, which writes the
 * stored videos to the backend. Deleting uses the same backend call with another operationType.
 */
import { Image } from 'expo-image';
import CirclePlay from 'lucide-react-native/icons/circle-play';
import Plus from 'lucide-react-native/icons/plus';
import X from 'lucide-react-native/icons/x';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ExplainVideo } from '@/api/record/community/explainVideo';
import type { Names } from '@/api/record/names';
import { readList } from '@/api/value/readJson';
import { toUri } from '@/api/value/toUri';
import { Empty } from '@/components/list/Empty';
import { BatchUploadModal } from '@/components/media/upload/BatchUploadModal';
import { type VideoPlayerHandle, VideoPlayerModal } from '@/components/media/video/VideoPlayerModal';
import { DetailCard, SectionGuide } from '@/components/record/detail/DetailCard';
import { EditLink } from '@/components/ui/button/EditLink';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { Touch } from '@/components/ui/Touch';
import { colors, radii } from '@/components/ui/theme';
import { files } from '@/platform/files';
import type { PickedFile } from '@/platform/files/types';
import { useAppInfo } from '@/store/useAppInfo';
import { useWrite } from '@/store/useWrite';

interface ExplainVideoSectionProps {
  /**
   * Goes along with both writes, to say which community a video is added to or deleted from.
   */
  residentialQuarterNo: string;
  /** The videos as the community's record holds them. */
  explainInfo?: string;
  /** Names by id, among them those of who uploaded the videos. */
  names: Names;
}

/** Videos in which agents explain a community. Everybody adds some; a company deletes its own. */
export function ExplainVideoSection({ residentialQuarterNo, explainInfo, names }: ExplainVideoSectionProps) {
  // One player serves the whole strip: a touched tile calls show with its own source and cover.
  const player = useRef<VideoPlayerHandle>(null);
  const { write } = useWrite();
  // Platform users get the delete button on every tile; others get it where companyOf gives their
  // own company.
  const isPlatform = useAppInfo((info) => info.isPlatform);
  const companyId = useAppInfo((info) => info.cId);
  // True while the picker is open; it disables the add link, so that a second picker can't be
  // started meanwhile.
  const [picking, setPicking] = useState(false);
  const [picked, setPicked] = useState<readonly PickedFile[]>([]);
  const [uploading, setUploading] = useState(false);
  // Tiles are keyed by uid, or by src for a video without one.
  const videos = readList<ExplainVideo>(explainInfo);

  // The company that names gives for the uploader wins over the one stored with the video. With an
  // uploader listed under company 7 and a video that says 5, the video belongs to 7; if names
  // doesn't know the uploader or their company, it belongs to 5.
  const companyOf = (video: ExplainVideo) => names[video.creator ?? '']?.companyId ?? video.companyId;
  const pick = async () => {
    // A video that lies in the cloud takes the phone minutes.
    setPicking(true);
    // A pick that fails counts as choosing nothing. Without the catch, the rejection would skip
    // setPicking(false) and the add link would stay disabled.
    const chosen = await files.pickMedia({ kind: 'video', limit: 0 }).catch(() => []);
    setPicking(false);
    // Leaves the modal closed when nothing was chosen; picked keeps its former files, which do no
    // harm while uploading is false.
    if (!chosen.length) return;
    // The files are set before the modal is made visible, so it doesn't open with those of an
    // earlier pick.
    setPicked(chosen);
    setUploading(true);
  };
  // Type 3 deletes by uids, whereas register below sends type 1 with whole videos. The backend
  // takes a list of ids, so the single uid is wrapped in one.
  const remove = (uid = '') =>
    write({
      ask: { message: '确认删除该解读视频？', okText: '删除' },
      fetchName: 'communityExpalinInfo',
      params: { operationType: 3, residentialQuarterNo, uids: [uid] },
    });

  // A tile without a src ignores touches, and one without a cover shows the house picture. In
  // register the upload's field names are mapped to those the tiles read: imageUrl becomes cover
  // and videoUrl becomes src. The modal's done callback is handed to write as final, so register
  // itself doesn't call it.
  return (
    <DetailCard
      title="小区解读"
      beside={<SectionGuide type="communityExplain" />}
      right={<EditLink label="新增" icon={Plus} disabled={picking} onPress={pick} />}
    >
      {!videos.length && <Empty tips="暂无解读信息~" />}
      {videos.length > 0 && (
        <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.strip}>
          {videos.map((video) => (
            <View key={video.uid ?? video.src} style={styles.tile}>
              <Touch
                accessibilityLabel="播放"
                style={styles.cover}
                onPress={() => video.src && player.current?.show(video.src, video.cover)}
              >
                <Image
                  source={video.cover ? toUri(video.cover, 'middle') : require('@/asset/img/record/house.svg')}
                  contentFit="cover"
                  style={styles.picture}
                />
                <View style={styles.veil}>
                  <CirclePlay size={32} strokeWidth={1.5} color={colors.cf} />
                </View>
              </Touch>
              {(isPlatform || companyOf(video) === companyId) && (
                <Touch
                  accessibilityLabel="删除解读视频"
                  hitSlop={8}
                  style={styles.remove}
                  onPress={() => remove(video.uid)}
                >
                  <X size={14} color={colors.cf} />
                </Touch>
              )}
            </View>
          ))}
        </ScrollView>
      )}
      <VideoPlayerModal ref={player} />
      <BatchUploadModal
        visible={uploading}
        files={picked}
        kind="video"
        label="小区解读"
        register={(stored, done) =>
          write({
            fetchName: 'communityExpalinInfo',
            params: {
              operationType: 1,
              residentialQuarterNo,
              videos: stored.map(({ imageUrl, duration, videoUrl }) => ({ cover: imageUrl, duration, src: videoUrl })),
            },
            record: stored[0]?.uri,
            final: done,
          })
        }
        onClose={setUploading}
      />
    </DetailCard>
  );
}

/**
 * The delete button lies over the cover but outside its Touch, so pressing it doesn't play the
 * video. The tile's hidden overflow cuts the picture, the veil and the button to the rounded
 * corners.
 */
const styles = StyleSheet.create({
  strip: { gap: 10 },
  tile: { width: 220, height: 150, borderRadius: radii.card, overflow: 'hidden' },
  cover: { flex: 1 },
  picture: { flex: 1, backgroundColor: colors.bg, pointerEvents: 'none' },
  veil: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.3)',
  },
  remove: {
    position: 'absolute',
    top: 0,
    right: 0,
    padding: 6,
    borderBottomLeftRadius: 8,
    backgroundColor: '#FF4D4F',
  },
});
