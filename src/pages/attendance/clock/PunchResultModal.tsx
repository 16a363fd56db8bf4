/*
 * Draws one dialog for the whole course of a punch: a spinner while it is busy, then a card with
 * the outcome. `result` selects the texts and the picture from `looks`, and also which controls
 * exist: the close button is missing while busy, and the retry button comes only with a failure.
 * Nothing is stored here, so the caller moves the dialog on by changing `visible` and `result`.
 */
import { Image, type ImageSource } from 'expo-image';
import CircleX from 'lucide-react-native/icons/circle-x';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/button/Button';
import { Overlay } from '@/components/ui/dialog/Overlay';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors, radii } from '@/components/ui/theme';
import type { PunchResult } from './usePunch';

interface PunchResultModalProps {
  visible: boolean;
  /**
   * `close` in `usePunch` changes only the visibility and keeps the last result, so the content
   * stays the same while the dialog goes away.
   */
  result: PunchResult;
  /** Tries the failed punch again. */
  again(): void;
  onClose(): void;
}

interface Look {
  title: string;
  message: string;
  picture: ImageSource;
}

/**
 * Leaving out 'busy' makes the compiler ask for a look for each other result. The lookup below
 * compiles only because 'busy' is handled before it.
 */
const looks: Record<Exclude<PunchResult, 'busy'>, Look> = {
  started: {
    title: '上班打卡成功',
    message: '新的一天，加油！',
    picture: require('@/asset/img/attendance/started.svg'),
  },
  ended: {
    title: '下班打卡成功',
    message: '辛苦了，好好休息～',
    picture: require('@/asset/img/attendance/ended.svg'),
  },
  failed: {
    title: '打卡失败',
    message: '本次打卡没有成功',
    picture: require('@/asset/img/attendance/failed.svg'),
  },
};

/** Tells whether a punch with a photo has succeeded; it stays open until the user closes it. */
export function PunchResultModal({ visible, result, again, onClose }: PunchResultModalProps) {
  return (
    <Overlay visible={visible} modal onClose={onClose}>
      {result === 'busy' ? <Busy /> : <Outcome {...looks[result]} again={result === 'failed' ? again : undefined} />}
      {result !== 'busy' && (
        <Touch accessibilityLabel="关闭" style={styles.close} onPress={onClose}>
          <CircleX size={32} color={colors.cf} />
        </Touch>
      )}
    </Overlay>
  );
}

const Busy = () => (
  <View style={styles.busy}>
    <ActivityIndicator size="large" color={colors.cf} />
    <Txt color="cf">正在处理中..</Txt>
  </View>
);

/**
 * The retry button depends on `again` alone: the dialog passes undefined for a success, and the
 * card needs no knowledge of results.
 */
const Outcome = ({ title, message, picture, again }: Look & { again?(): void }) => (
  <View style={styles.card}>
    <Image source={picture} style={styles.picture} />
    <Txt size={18} bold>
      {title}
    </Txt>
    <Txt size={12} color="c9">
      {message}
    </Txt>
    {again && <Button label="再次打卡" style={styles.again} onPress={again} />}
  </View>
);

/**
 * The picture is as wide as the card and touches its upper edge, so the card has to clip it to get
 * rounded corners there.
 */
const styles = StyleSheet.create({
  busy: {
    width: 140,
    height: 140,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 16,
    borderRadius: radii.card,
    backgroundColor: 'rgba(0, 0, 0, 0.7)',
  },
  card: {
    width: 300,
    alignItems: 'center',
    gap: 8,
    paddingBottom: 24,
    borderRadius: radii.sheet,
    backgroundColor: colors.cf,
    overflow: 'hidden',
  },
  picture: { width: 300, height: 170 },
  again: { width: 180, marginTop: 8 },
  close: { marginTop: 20 },
});
