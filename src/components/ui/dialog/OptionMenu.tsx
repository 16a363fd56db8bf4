import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Toast } from '@/api/toast';
import { Touch } from '../Touch';
import { Txt } from '../Txt';
import { colors } from '../theme';
import { Tooltip } from './Tooltip';

export interface MenuOption {
  label: string;
  danger?: boolean;
  /** Missing where nothing is built for it yet. */
  onPress?(): void;
}

interface OptionMenuProps {
  options: readonly MenuOption[];
  width: number;
  /** What opens it. */
  children: ReactNode;
}

/** A white menu beside what was tapped. */
export const OptionMenu = ({ options, width, children }: OptionMenuProps) => (
  <Tooltip
    backgroundColor={colors.cf}
    marginLeft={8}
    marginRight={8}
    component={(close) => (
      <View style={{ width }}>
        {options.map(({ label, danger, onPress }, i) => (
          <Touch
            key={label}
            accessibilityRole="menuitem"
            style={[styles.option, i > 0 && styles.apart]}
            onPress={() => {
              close();
              if (onPress) onPress();
              else Toast.show('开发中..');
            }}
          >
            <Txt color={danger ? 'red' : 'c3'}>{label}</Txt>
          </Touch>
        ))}
      </View>
    )}
  >
    {children}
  </Tooltip>
);

const styles = StyleSheet.create({
  option: { height: 48, alignItems: 'center', justifyContent: 'center' },
  apart: { borderTopWidth: 1, borderColor: colors.cf6 },
});
