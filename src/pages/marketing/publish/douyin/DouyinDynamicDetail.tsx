/*
 * Fills the screen with a looping video and lays the author, counters and caption over it. The
 * poster comes from the route; the video and the texts are samples, the same for whichever post
 * was opened. The player alone holds state: whether it is paused. The layers above the video let
 * touches through where they only inform, so a tap on them still reaches the player.
 */
import Heart from 'lucide-react-native/icons/heart';
import MessageCircle from 'lucide-react-native/icons/message-circle-more';
import Play from 'lucide-react-native/icons/play';
import Share from 'lucide-react-native/icons/share-2';
import Star from 'lucide-react-native/icons/star';
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Toast } from '@/api/toast';
import { Shade } from '@/components/ui/Shade';
import { FocusAwareStatusBar } from '@/components/ui/screen/FocusAwareStatusBar';
import { BackButton } from '@/components/ui/screen/leave/BackButton';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { Txt } from '@/components/ui/Txt';
import { Avatar } from '@/components/ui/tag/Avatar';
import { colors } from '@/components/ui/theme';
import { Video } from '@/platform/video';
import { useAppInfo } from '@/store/useAppInfo';
import { sampleText, sampleTopics, sampleVideo } from './samplePosts';

/** One post, as Douyin itself shows it. */
export function DouyinDynamicDetail({ route, navigation }: ScreenProps<'DouyinDynamicDetail'>) {
  // This page has no `Header`, so it places the back button itself and has to leave this height
  // free above it.
  const barHeight = useAppInfo((info) => info.barHeight);
  // Later children are drawn over earlier ones, so the order matters: the video, the shade that
  // darkens it, then the button and the texts. Moved behind the player, the back button would be
  // covered by its `Pressable`, which fills the page.
  return (
    <Page immersion backgroundColor="#083141">
      <FocusAwareStatusBar barStyle="light-content" />
      <DouyinVideoPlayer poster={route.params.poster} />
      <Shade colors={['rgba(0, 0, 0, 0)', 'rgba(0, 0, 0, 0.6)']} style={styles.shade} />
      <BackButton style={[styles.back, { top: barHeight }]} onPress={navigation.goBack} size={24} color={colors.cf} />
      <View style={styles.actions}>
        <View style={styles.author}>
          <Avatar size={48} />
        </View>
        {[Heart, MessageCircle, Star, Share].map((Icon, i) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the counters never move
          <View key={i} style={styles.action}>
            <Icon size={32} color={colors.cf} />
            <Txt size={12} color="cf">
              143
            </Txt>
          </View>
        ))}
      </View>
      <View style={styles.caption}>
        <Txt size={16} bold color="cf">
          @栖岸小林说房{' '}
          <Txt size={12} color="cf">
            04月06日
          </Txt>
        </Txt>
        <Txt color="cf" style={styles.text}>
          {sampleTopics} {sampleText}
          {sampleText}
        </Txt>
      </View>
    </Page>
  );
}

/** A tap plays the video or pauses it. */
function DouyinVideoPlayer({ poster }: { poster: number }) {
  // Starts paused, so nothing plays before the first tap. This value drives the video, the label
  // and the play icon together: the first tap makes it false, the icon goes and the label becomes
  // 暂停. The player can report a pause too, through `onPause`; setting the state there keeps the
  // icon and the next tap in step with it.
  const [paused, setPaused] = useState(true);
  // The `Pressable` wraps the video and the icon, so a tap anywhere on the picture counts. The
  // video loops, so nothing is done at its end, and no progress is shown, so those reports are
  // dropped.
  return (
    <Pressable
      accessibilityLabel={paused ? '播放' : '暂停'}
      style={StyleSheet.absoluteFill}
      onPress={() => setPaused(!paused)}
    >
      <Video
        loop
        source={sampleVideo}
        poster={poster}
        rate={1}
        paused={paused}
        onLoad={() => {}}
        onProgress={() => {}}
        onEnd={() => {}}
        onPause={() => setPaused(true)}
        onFail={() => Toast.show('视频播放失败')}
      />
      {paused && (
        <View style={styles.play}>
          <Play size={50} color="rgba(255, 255, 255, 0.6)" fill="rgba(255, 255, 255, 0.6)" />
        </View>
      )}
    </Pressable>
  );
}

/**
 * `actions`, `caption` and `play` take no touches, or taps on them would not reach the player. The
 * caption ends 75 from the right edge, clear of the column of actions, whose author circle reaches
 * 16 + 50 = 66. That circle is 50 wide around an avatar of 48, which leaves a white ring of 1. The
 * shade reaches 440 up from the foot, so it lies behind the caption and the lower part of the
 * actions.
 */
const styles = StyleSheet.create({
  /** Darkens the foot of the video, so that white text can be read on it. */
  shade: { left: 0, right: 0, bottom: 0, height: 440 },
  back: { position: 'absolute', left: 0, width: 60, height: 44, alignItems: 'center', justifyContent: 'center' },
  actions: { position: 'absolute', right: 16, bottom: 130, alignItems: 'center', gap: 18, pointerEvents: 'none' },
  author: {
    width: 50,
    height: 50,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 25,
    backgroundColor: colors.cf,
  },
  action: { alignItems: 'center', gap: 4 },
  caption: { position: 'absolute', left: 16, right: 75, bottom: 40, gap: 8, pointerEvents: 'none' },
  text: { lineHeight: 20 },
  play: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
});
