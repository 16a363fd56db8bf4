/*
 * Lays out the row at the top of a screen: the back arrow first, then either the caller's
 * `titleComponent` or a standard row of title, tip and right-hand content. It keeps no state;
 * going back is left to `goBack`.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { FitTxt } from '../FitTxt';
import { colors } from '../theme';
import { Tip } from '../tip/Tip';
import { BackButton } from './leave/BackButton';

interface HeaderProps {
  /**
   * Missing or empty, it gives way to the placeholder '页面名称', unless `hiddenTitle` is set.
   */
  title?: string;
  hiddenTitle?: boolean;
  tips?: string;
  goBack?(): void;
  /** In place of everything right of the back arrow. */
  titleComponent?: ReactNode;
  right?: ReactNode;
  backgroundColor?: string;
  textColor?: string;
}

export function Header({ title, hiddenTitle, tips, goBack, titleComponent, right, ...look }: HeaderProps) {
  // `textColor` reaches the arrow and the standard title, while `titleComponent`, `tips` and
  // `right` bring their own colours.
  const { backgroundColor = colors.cf, textColor = colors.c6 } = look;
  return (
    <View style={[styles.bar, { backgroundColor }]}>
      <BackButton onPress={goBack} color={textColor} />
      {titleComponent ?? (
        <View style={styles.rest}>
          {!hiddenTitle && (
            <FitTxt size={16} style={[styles.title, { color: textColor }]} accessibilityRole="header">
              {title || '页面名称'}
            </FitTxt>
          )}
          {tips && <Tip message={tips} />}
          <View style={styles.right}>{right}</View>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', minHeight: 44 },
  rest: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 6, paddingRight: 16 },
  title: { flexShrink: 1 },
  right: { flexGrow: 1, alignItems: 'flex-end' },
});
