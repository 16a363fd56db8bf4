/*
 * Lays out the foot bar of a layout's page and reports which button was tapped, without carrying
 * anything out itself. Each tap goes through the one handleAction callback as a BarAction, and the
 * page decides what it means. Looking only takes away removing and editing, while downloading and
 * the guide stay.
 */
import type { LucideIcon } from 'lucide-react-native';
import Download from 'lucide-react-native/icons/download';
import Pencil from 'lucide-react-native/icons/pencil';
import Trash from 'lucide-react-native/icons/trash-2';
import { StyleSheet, View } from 'react-native';
import { LearnGuideButton } from '@/components/tutorial/LearnGuideButton';
import { FootBar } from '@/components/ui/screen/FootBar';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { type Color, colors, spacings } from '@/components/ui/theme';

/**
 * The page tells these apart in a chain whose last branch is the editor, so a value added here
 * needs a branch of its own there.
 */
export type BarAction = 'remove' | 'download' | 'edit';

interface RoomLayoutActionBarProps {
  /** The layout can only be looked at. */
  disabled?: boolean;
  /**
   * Called straight from the tap, with no question asked here first.
   */
  handleAction(action: BarAction): void;
}

/** The buttons at the foot of a layout's page. */
export function RoomLayoutActionBar({ disabled, handleAction }: RoomLayoutActionBarProps) {
  // The download half grows to fill the whole pill when the edit half is left out, since each half
  // has a flex of 1.
  return (
    <FootBar style={styles.bar}>
      {!disabled && (
        <Touch accessibilityLabel="删除" style={styles.remove} onPress={() => handleAction('remove')}>
          <Trash size={20} color={colors.red} />
        </Touch>
      )}
      <LearnGuideButton type="roomLayoutDetail" size={25} />
      <View style={styles.pill}>
        <Half icon={Download} label="下载户型图" color="primary" onPress={() => handleAction('download')} />
        {!disabled && <Half filled icon={Pencil} label="编辑" color="cf" onPress={() => handleAction('edit')} />}
      </View>
    </FootBar>
  );
}

/**
 * One side of the pill. The colour is a key of the theme and not a colour value, so that icon and
 * text can share it.
 */
interface HalfProps {
  icon: LucideIcon;
  label: string;
  color: Color;
  filled?: boolean;
  onPress(): void;
}

/**
 * Without filled the half has no background of its own and the pill's grey shows through.
 */
const Half = ({ icon: Icon, label, color, filled, onPress }: HalfProps) => (
  <Touch style={[styles.half, filled && styles.filled]} onPress={onPress}>
    <Icon size={14} color={colors[color]} />
    <Txt color={color}>{label}</Txt>
  </Touch>
);

/**
 * The pill's radius of 18 is half its height of 36, which makes its ends round. Its hidden
 * overflow cuts the square corners of the filled half to that shape.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: spacings.page },
  remove: { height: 50, justifyContent: 'center', paddingHorizontal: 10 },
  pill: {
    flex: 1,
    flexDirection: 'row',
    height: 36,
    marginVertical: 7,
    marginLeft: 10,
    borderRadius: 18,
    overflow: 'hidden',
    backgroundColor: colors.bg3,
  },
  half: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 6 },
  filled: { backgroundColor: colors.primary },
});
