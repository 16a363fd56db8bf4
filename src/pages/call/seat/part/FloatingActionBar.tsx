/*
 * Draws a floating bar of equally wide buttons from a list of actions. Each action picks its icon
 * by iconType and reports its key to the one handler of the bar. Key is generic, so the handler
 * accepts just the keys that the caller's actions use. Where no handler applies, a press calls
 * notYet.
 */
import type { LucideIcon } from 'lucide-react-native';
import ArrowRightLeft from 'lucide-react-native/icons/arrow-right-left';
import CirclePause from 'lucide-react-native/icons/circle-pause';
import Eraser from 'lucide-react-native/icons/eraser';
import GraduationCap from 'lucide-react-native/icons/graduation-cap';
import Import from 'lucide-react-native/icons/import';
import Plus from 'lucide-react-native/icons/plus';
import Settings from 'lucide-react-native/icons/settings';
import ShoppingCart from 'lucide-react-native/icons/shopping-cart';
import Trash2 from 'lucide-react-native/icons/trash-2';
import Undo2 from 'lucide-react-native/icons/undo-2';
import Unlink from 'lucide-react-native/icons/unlink';
import UserPlus from 'lucide-react-native/icons/user-plus';
import { StyleSheet } from 'react-native';
import { notYet } from '@/components/ui/notYet';
import { ShadowBox } from '@/components/ui/ShadowBox';
import { useFoot } from '@/components/ui/screen/useFoot';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors, radii, spacings } from '@/components/ui/theme';

/**
 * Several types may share an icon, as recycle and sendBack do. The type also decides behavior
 * below: delete is drawn in red, and course bypasses the handler.
 */
const icons = {
  course: GraduationCap,
  set: Settings,
  recycle: Undo2,
  sendBack: Undo2,
  distribute: UserPlus,
  import: Import,
  add: Plus,
  clear: Eraser,
  unbind: Unlink,
  pause: CirclePause,
  buy: ShoppingCart,
  zhuanyi: ArrowRightLeft,
  delete: Trash2,
} satisfies Record<string, LucideIcon>;

interface FloatingAction<Key extends string> {
  iconType: keyof typeof icons;
  label: string;
  /**
   * Sent to the handler and used as the React key, so it must be unique within a bar.
   */
  key: Key;
  disabled?: boolean;
}

interface FloatingActionBarProps<Key extends string> {
  /**
   * False is allowed so that callers can write a condition before an action; such entries are
   * skipped.
   */
  actions: readonly (FloatingAction<Key> | false)[];
  handleAction?(key: Key): void;
}

/** What a list keeps free below its last row, so that the bar covers none. */
export const barRoom = 100;

/** Buttons for what can be done on a screen, floating over its lower end. */
export function FloatingActionBar<Key extends string>({ actions, handleAction }: FloatingActionBarProps<Key>) {
  // The bar stays at least 20 above the lower edge: a foot of 0 gives 20, a foot of 34 gives 34.
  const bottom = useFoot();
  return (
    <ShadowBox radius={radii.card} style={[styles.bar, { bottom: Math.max(20, bottom) }]}>
      {actions.map((action) => {
        if (!action) return null;
        const { iconType, label, key, disabled } = action;
        const Icon = icons[iconType];
        const color = iconType === 'delete' ? colors.red : colors.primary;
        // The tutorials aren't built yet.
        const act = iconType === 'course' ? undefined : handleAction;
        return (
          <Touch key={key} disabled={disabled} style={styles.action} onPress={() => (act ? act(key) : notYet())}>
            <Icon size={18} color={disabled ? unavailable : color} />
            <Txt size={10} color="c9" numberOfLines={1} style={disabled && styles.unavailable}>
              {label}
            </Txt>
          </Touch>
        );
      })}
    </ShadowBox>
  );
}

/**
 * Must stand before the styles, which read it as soon as the module loads. The component reads it
 * later, when it renders.
 */
const unavailable = '#cecece';

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    left: spacings.page,
    right: spacings.page,
    width: 'auto',
    flexDirection: 'row',
    backgroundColor: colors.cf,
  },
  action: { flex: 1, height: 52, alignItems: 'center', justifyContent: 'center', gap: 4 },
  unavailable: { color: unavailable },
});
