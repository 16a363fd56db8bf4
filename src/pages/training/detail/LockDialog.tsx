/*
 * Explains why a section is still closed and offers the one step that leads on. The parent passes
 * the obstacle and both actions; the dialog keeps no state and chooses text, buttons and action
 * from the obstacle's finish flag alone.
 */
import LockKeyhole from 'lucide-react-native/icons/lock-keyhole';
import { StyleSheet, View } from 'react-native';
import type { TrainVideo } from '@/api/record/training/train';
import { Button } from '@/components/ui/button/Button';
import { CloseMark } from '@/components/ui/dialog/CloseMark';
import { Overlay } from '@/components/ui/dialog/Overlay';
import { Txt } from '@/components/ui/Txt';
import { colors, radii } from '@/components/ui/theme';
import { isWatched } from './study';

interface LockDialogProps {
  visible: boolean;
  /** The section that comes before the locked one. */
  obstacle?: TrainVideo;
  openExam(section: TrainVideo): void;
  learn(section: TrainVideo): void;
  onClose(): void;
}

/** Why a section can't be watched yet, with the way to what has to be done first. */
export function LockDialog({ visible, obstacle, openExam, learn, onClose }: LockDialogProps) {
  // Without an obstacle nothing is drawn, whatever `visible` says.
  if (!obstacle) return null;
  // An obstacle that was watched to the end can only block through its exam, so the flag is enough
  // to tell the cases apart. Flag 1 with a failed exam leads to the exam; a progress of 8 seconds
  // without the flag leads back to the lesson.
  const needsExam = isWatched(obstacle);
  // Closes first, so that the modal doesn't stay above the exam or the lesson it leads to.
  const goOn = () => {
    onClose();
    if (needsExam) openExam(obstacle);
    else learn(obstacle);
  };
  return (
    <Overlay visible={visible} modal onClose={onClose}>
      <View style={styles.card}>
        {!needsExam && <CloseMark onPress={onClose} />}
        <View style={styles.sign}>
          <LockKeyhole size={36} color={colors.primary} />
        </View>
        <Txt size={18} bold>
          抱歉！
        </Txt>
        <Txt color="c6" style={styles.message}>
          {needsExam
            ? '您还未通过上个课程考\n试，暂时不能观看视频。'
            : '您还未学习上一个小节课程，无法跳过查看本节课程。'}
        </Txt>
        <Button label={needsExam ? '前往考试' : '学习上一节课程'} style={styles.button} onPress={goOn} />
        {needsExam && <Button kind="link" size="small" label="取消" onPress={onClose} />}
      </View>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  card: {
    width: 280,
    alignItems: 'center',
    gap: 12,
    padding: 24,
    borderRadius: radii.sheet,
    backgroundColor: colors.cf,
  },
  sign: {
    width: 72,
    height: 72,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 36,
    backgroundColor: colors.bg3,
  },
  message: { lineHeight: 20, textAlign: 'center' },
  button: { alignSelf: 'stretch', marginTop: 8 },
});
