/*
 * Shows a file by what its url matches: a picture as a thumbnail, a video as a line to press,
 * anything else as text. Opening is left to the given actions, so no viewer or player is created
 * for each row.
 */
import { Image } from 'expo-image';
import CirclePlay from 'lucide-react-native/icons/circle-play';
import { StyleSheet } from 'react-native';
import { imgTest, videoTest } from '@/api/followConfig';
import { toUri } from '@/api/value/toUri';
import { endingOf } from '@/components/media/downloadFile';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';
import type { FollowActions } from './useFollowActions';

/** A follow-up that is a file. */
export function FollowAttachment({ url, actions }: { url: string; actions: FollowActions }) {
  // Pictures are tested first, so a url that matches both tests counts as one. The recyclingKey
  // makes the image drop its old content when a recycled row gets another url.
  if (imgTest.test(url))
    return (
      <Touch style={styles.picture} accessibilityLabel="查看图片" onPress={() => actions.showPicture(url)}>
        <Image source={toUri(url)} recyclingKey={url} style={StyleSheet.absoluteFill} contentFit="cover" />
      </Touch>
    );
  if (videoTest.test(url))
    return (
      <Touch style={styles.video} onPress={() => actions.playVideo(url)}>
        <CirclePlay size={20} color={colors.primary} />
        <Txt color="primary">视频:点击播放</Txt>
      </Touch>
    );
  // Other files can't be opened here; the text names just the ending, or 未知 if there is none.
  return <Txt>文件：{endingOf(url) || '未知'}类型</Txt>;
}

const styles = StyleSheet.create({
  picture: { width: 160, height: 90, borderRadius: 6, overflow: 'hidden', backgroundColor: colors.cf6 },
  video: { flexDirection: 'row', alignItems: 'center', gap: 6, height: 28 },
});
