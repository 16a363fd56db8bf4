/*
 * Gives `SkeletonCards` four cards whose bars follow the width of the window.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { spacings } from '@/components/ui/theme';
import { SkeletonCards } from './SkeletonCards';

/** Stands where larger cards will be. */
export function CardSkeleton() {
  const { width } = useWindowDimensions();
  // In a window 360 wide the line and the bar below it are 296 wide, the last two 246 and 196. The
  // lowest bar ends at 130, within the card's 140.
  const bars = [
    { x: 16, y: 10, width: 68, height: 20 },
    { x: 16, y: 40, width: width - 64, height: 1 },
    { x: 16, y: 50, width: width - 64, height: 20 },
    { x: 16, y: 80, width: width - 114, height: 20 },
    { x: 16, y: 110, width: width - 164, height: 20 },
  ];
  return (
    <View style={styles.cards}>
      <SkeletonCards count={4} height={140} bars={bars} />
    </View>
  );
}

const styles = StyleSheet.create({ cards: { flexShrink: 1, paddingTop: spacings.page } });
