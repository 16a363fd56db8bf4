/*
 * Draws a column of rows, 48 points high each, inside a `Tooltip` that wraps whatever opens it.
 * The tooltip hands its content a `close` function, which a tapped row calls before its own
 * action. No state is kept here: the options come from the caller on each render.
 */
import type { LucideIcon } from 'lucide-react-native';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { notYet } from '@/components/ui/notYet';
import { Touch } from '../Touch';
import { Txt } from '../Txt';
import { colors, isDeletion } from '../theme';
import { Tooltip } from '../tip/Tooltip';

export interface MenuOption {
  /**
   * Doubles as the React key of its row, so two options of one menu must not share it.
   * `isDeletion` reads it too, to choose red text.
   */
  label: string;
  icon?: LucideIcon;
  /**
   * `false` doesn't keep the text from turning red where `isDeletion(label)` holds.
   */
  danger?: boolean;
  disabled?: boolean;
  /** Missing where nothing is built for it yet. */
  onPress?(): void;
}

interface OptionMenuProps {
  options: readonly MenuOption[];
  width: number;
  /** Opens beside what was tapped, as long as there is room. */
  placement?: 'left';
  /** What opens it. */
  children: ReactNode;
}

/** A white menu beside what was tapped. */
export const OptionMenu = ({ options, width, placement, children }: OptionMenuProps) => (
  <Tooltip
    placement={placement}
    backgroundColor={colors.cf}
    marginLeft={8}
    marginRight={8}
    component={(close) => (
      <View style={{ width }}>
        {options.map(({ label, icon: Icon, danger, disabled, onPress }, i) => (
          <Touch
            key={label}
            accessibilityRole="menuitem"
            disabled={disabled}
            style={[styles.option, i > 0 && styles.apart, disabled && styles.disabled]}
            onPress={() => {
              // Comes first, so that an action that throws can't leave the menu without its call
              // to close.
              close();
              if (onPress) onPress();
              else notYet();
            }}
          >
            {Icon && <Icon size={16} color={colors.c6} />}
            <Txt color={danger || isDeletion(label) ? 'red' : 'c3'}>{label}</Txt>
          </Touch>
        ))}
      </View>
    )}
  >
    {children}
  </Tooltip>
);

const styles = StyleSheet.create({
  option: { height: 48, flexDirection: 'row', gap: 8, alignItems: 'center', justifyContent: 'center' },
  disabled: { opacity: 0.4 },
  apart: { borderTopWidth: 1, borderColor: colors.cf6 },
});
