import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Txt } from '../Txt';

interface BadgeProps {
  color: string;
  /** What it means, for screen readers. */
  label: string;
  /** One sign, or a small icon. */
  children: ReactNode;
}

/** A small coloured square that tells one thing about a record. */
export const Badge = ({ color, label, children }: BadgeProps) => (
  <View accessibilityLabel={label} style={[styles.badge, { backgroundColor: color }]}>
    {typeof children === 'string' ? (
      <Txt size={10} color="cf">
        {children}
      </Txt>
    ) : (
      children
    )}
  </View>
);

const styles = StyleSheet.create({
  badge: { width: 16, height: 16, borderRadius: 4, alignItems: 'center', justifyContent: 'center' },
});
