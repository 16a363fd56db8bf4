/*
 * Draws the closing line of a card: a bar filled by the score, the score in words and a round icon
 * for each share channel. The list of channels drives both the type and the order of the icons,
 * while `looks` gives each its label, icon and color. A tap hands the channel to the caller, who
 * does the sharing.
 */
import type { LucideIcon } from 'lucide-react-native';
import Clapperboard from 'lucide-react-native/icons/clapperboard';
import Film from 'lucide-react-native/icons/film';
import MessageCircle from 'lucide-react-native/icons/message-circle';
import Music from 'lucide-react-native/icons/music-2';
import { StyleSheet, View } from 'react-native';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';

/**
 * `as const` keeps the literal names, from which the type below is made. A channel added here
 * won't compile until `looks` has an entry for it.
 */
export const newHouseShareChannels = ['wechat', 'shipinhao', 'douyin', 'kuaishou'] as const;
export type HouseShareChannel = (typeof newHouseShareChannels)[number];

const looks: Record<HouseShareChannel, { label: string; Icon: LucideIcon; color: string }> = {
  wechat: { label: '微信', Icon: MessageCircle, color: '#6BD690' },
  shipinhao: { label: '视频号', Icon: Clapperboard, color: '#F9AA6D' },
  douyin: { label: '抖音', Icon: Music, color: '#7B87F7' },
  kuaishou: { label: '快手', Icon: Film, color: '#FF5D4B' },
};

interface HouseCardFootProps {
  /** How complete the record is, up to 100. */
  score: number;
  /**
   * Without it the icons still show, but a tap does nothing.
   */
  handleShare?(channel: HouseShareChannel): void;
}

/** The last line of a house's card: how complete it is, and where it can be shared. */
export const HouseCardFoot = ({ score, handleShare }: HouseCardFootProps) => (
  <View style={styles.row}>
    <View style={styles.track}>
      <View style={[styles.bar, { width: `${Math.min(100, score)}%` }]} />
    </View>
    <Txt size={10} color="c6" style={styles.score}>
      完善度：{score}分
    </Txt>
    {newHouseShareChannels.map((channel) => (
      <Touch
        key={channel}
        accessibilityLabel={`分享到${looks[channel].label}`}
        hitSlop={4}
        onPress={() => handleShare?.(channel)}
      >
        <ChannelIcon channel={channel} size={25} />
      </Touch>
    ))}
  </View>
);

/**
 * `size` is the diameter: at 25 the corners get a radius of 12.5 and the drawing inside is 14
 * wide.
 */
export function ChannelIcon({ channel, size }: { channel: HouseShareChannel; size: number }) {
  const { Icon, color } = looks[channel];
  return (
    <View style={[styles.icon, { width: size, height: size, borderRadius: size / 2, backgroundColor: color }]}>
      <Icon size={size * 0.56} color={colors.cf} />
    </View>
  );
}

/**
 * The bar is a share of the track: a score of 80 fills 56 of its 70. In a narrow card the track
 * shrinks, while the score keeps its width and takes up spare room, which pushes the icons to the
 * far end.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  track: { flexShrink: 1, width: 70, height: 4, borderRadius: 2, backgroundColor: colors.bg4 },
  bar: { height: 4, borderRadius: 2, backgroundColor: colors.primary },
  score: { flexGrow: 1, flexShrink: 0 },
  icon: { alignItems: 'center', justifyContent: 'center' },
});
