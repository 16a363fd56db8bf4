import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { SectionBoundary } from './screen/Sections';
import { Touch } from './Touch';
import { colors, radii, spacings } from './theme';

interface CardProps {
  /** Keeps clear of the screen's sides and of the card below. */
  apart?: boolean;
  onPress?(): void;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A white card; a `SectionCard` has a title. */
export function Card({ apart, onPress, style, children }: CardProps) {
  const look = [styles.card, apart && styles.apart, style];
  const content = <SectionBoundary>{children}</SectionBoundary>;
  if (!onPress) return <View style={look}>{content}</View>;
  return (
    <Touch style={look} onPress={onPress}>
      {content}
    </Touch>
  );
}

const styles = StyleSheet.create({
  card: { padding: spacings.card, borderRadius: radii.card, backgroundColor: colors.cf },
  apart: { marginHorizontal: spacings.page, marginBottom: spacings.card },
});
