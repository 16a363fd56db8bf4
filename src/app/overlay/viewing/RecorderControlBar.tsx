/*
 * Draws the two buttons under the recorder: pause or resume, and finish. It keeps no state: a
 * press only passes on the action's name, and the buttons change when the caller hands in another
 * `recording`.
 */
import type { LucideIcon } from 'lucide-react-native';
import CirclePause from 'lucide-react-native/icons/circle-pause';
import CirclePlay from 'lucide-react-native/icons/circle-play';
import CircleStop from 'lucide-react-native/icons/circle-stop';
import { StyleSheet } from 'react-native';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { type Color, colors } from '@/components/ui/theme';

interface RecorderControlBarProps {
  /**
   * False while the recorder is still starting too, so the button to go on is shown then as well.
   */
  recording: boolean;
  handleAction(action: 'pause' | 'resume' | 'finish'): void;
}

export const RecorderControlBar = ({ recording, handleAction }: RecorderControlBarProps) => (
  <>
    {recording ? (
      <Control icon={CirclePause} label="暂停" color="primary" onPress={() => handleAction('pause')} />
    ) : (
      <Control icon={CirclePlay} label="继续" color="primary" onPress={() => handleAction('resume')} />
    )}
    <Control icon={CircleStop} label="结束" color="red" onPress={() => handleAction('finish')} />
  </>
);

interface ControlProps {
  icon: LucideIcon;
  label: string;
  color: Color;
  onPress(): void;
}

/**
 * `color` is a key of the theme and tints only the icon; the label keeps the text's own colour.
 */
const Control = ({ icon: Icon, label, color, onPress }: ControlProps) => (
  <Touch style={styles.control} onPress={onPress}>
    <Icon size={16} color={colors[color]} />
    <Txt size={12}>{label}</Txt>
  </Touch>
);

const styles = StyleSheet.create({
  control: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    height: 40,
    borderTopWidth: 1,
    borderColor: colors.cf6,
  },
});
