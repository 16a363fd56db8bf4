import { StyleSheet, View, type ViewProps } from 'react-native';
import { colors, radii, spacings } from './theme';

/** A white card; a `SectionCard` has a title. */
export const Card = ({ style, ...props }: ViewProps) => <View {...props} style={[styles.card, style]} />;

const styles = StyleSheet.create({
  card: { padding: spacings.card, borderRadius: radii.card, backgroundColor: colors.cf },
});
